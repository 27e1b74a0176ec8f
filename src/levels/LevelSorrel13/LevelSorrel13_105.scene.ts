import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '鸭子头好晕，帮帮它',
  sprite('', 'lake', { at: [0, -60] }),
  // What of the neck is in the body isn't seen below it.
  node('mask', { size: [300, 560], clips: true }, sprite('duck2', 'duck2', { at: [-20, 190], anchor: [0.5, 0.86] })),
  sprite('duck1', 'duck1', { at: [36, -262] }),
);

export const texts: LevelTexts = {
  win: '原来它恐高，低头就好了！',
  over: '一只小鸟，它看成了三只',
  tips: ['站得高会头晕，鸭子的头有多高？', '把鸭子的头往下拖，让长脖子整个缩回去'],
  share: '这只鸭子为什么头晕？',
};
