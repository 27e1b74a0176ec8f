import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '决赛点球，总有办法进一个吧！',
  sprite('pitch', 'pitch', { at: [0, -60] }),
  sprite('net', 'net', { at: [0, 84] }, node('netNode', { size: [430, 190] })),
  sprite('man', 'manStand', { at: [0, 80], scale: 0.84 }),
  sprite('football', 'football', { at: [0, -206] }),
  sprite('arrowLeft', 'rnl', { at: [-180, -346] }),
  sprite('arrowUp', 'straight', { at: [0, -346] }),
  sprite('arrowRight', 'rnl', { at: [180, -346], scale: [-1, 1] }),
);

export const texts: LevelTexts = {
  win: '不用脚踢，球也进啦！',
  over: '守门员拍拍手：再来呀！',
  tips: ['谁说进球一定要用脚踢？', '别点箭头，把足球直接拖进球门'],
  share: '最后一个点球，全场都看着你！',
};
