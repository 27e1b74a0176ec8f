import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '点一下车，把它送到终点！',
  sprite('line', 'line', { at: [0, -60] }),
  sprite('flag', 'flag', { at: [196, -40] }),
  node('checkNode', { at: [-53, -221], size: [473, 98] }),
  sprite('mark', 'mark', { at: [118, -146] }, node('foot', { at: [0, -95], size: [60, 20] })),
  sprite('car', 'car', { at: [-186, -190], scale: 0.88 }),
);

export const texts: LevelTexts = {
  win: '没人拦着，一脚油门到终点！',
  over: '嘀嘀！终点线等得打瞌睡',
  tips: ['司机为什么停下来了？', '先把“停”字牌拖到路外，再点车'],
  share: '终点就在眼前，车怎么不走了？',
};
