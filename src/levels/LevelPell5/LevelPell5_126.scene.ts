import { node, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '他两岁啦，点两根蜡烛吧',
  sprite('', 'party', { at: [0, -60] }),
  sprite('baby', 'baby', { at: [0, 30] }),
  sprite('cake', 'cake', { at: [0, -285] }),
  node('candle', { at: [0, -100] }, ...row(3, 150, (x, index) => sprite('', `candle_${index + 4}`, { at: [x, 0] }))),
);

export const texts: LevelTexts = {
  win: '两根一起亮，生日快乐！',
  over: '噗，又灭了，再唱一遍吧',
  tips: ['手一松就灭，那就别松手？', '两根手指同时按住两根蜡烛'],
  share: '蜡烛点一根灭一根，怎么过两岁生日？',
};
