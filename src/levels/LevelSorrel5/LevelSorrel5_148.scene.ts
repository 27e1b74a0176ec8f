import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '她做了什么好吃的？点开看看',
  sprite('desk', 'desk', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [0, 82] }),
  sprite('mosaic', 'mosaic', { at: [101, 86] }),
  sprite('bt', 'bt', { at: [-170, -20] }),
  sprite('arrow', 'arrow', { at: [205, 175] }, node('arrowCheckNode', { size: [90, 120] })),
);

export const texts: LevelTexts = {
  win: '哇，是三层大蛋糕！',
  over: '画面糊成粥，香味倒挺清楚',
  tips: ['用电脑的时候，点东西靠什么？', '把白色的鼠标箭头拖到播放键上'],
  share: '画面糊成一片，香味好像都飘出来了！',
};
