import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('text1', '找一个又小又圆的东西'), word('text2', '。')],
  sprite('garden', 'garden', { at: [0, -60] }),
  sprite('girl', 'girl1', { at: [0, 25] }, node('mouseCheckNode', { at: [0, -55], size: [130, 90] })),
  sprite('table', 'table', { at: [0, -290] }),
  sprite('apple', 'apple', { at: [-180, -215] }),
  sprite('bananas', 'bananas', { at: [0, -228] }),
  sprite('pear', 'pear', { at: [180, -218] }),
);

export const texts: LevelTexts = {
  win: '一个小小的句号，圆得刚刚好！',
  over: '她比划着：要这——么小的',
  tips: ['桌上的都太大了，抬头看看？', '点题目最后的句号'],
  share: '苹果太大，梨不够圆，还能找什么？',
};
