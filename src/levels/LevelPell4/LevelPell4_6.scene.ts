import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '电梯坏了，怎么'), word('nextTo', '去'), word('collider_1', '18'), word('nextTo', '楼？')],
  sprite('', 'lobby', { at: [0, -60] }),
  sprite('elevator', 'elevator', { at: [-60, -45] }, node('collider_2', { at: [0, 228] })),
  sprite('guest', 'guest', { at: [195, -230] }),
);

export const texts: LevelTexts = {
  win: '18到了电梯，电梯到了18楼！',
  over: '电梯挂着牌子，坏得理直气壮',
  tips: ['电梯上面写着1，哪儿写着18？', '把题目里的“18”拖到电梯上'],
  share: '电梯坏了，18楼还上得去吗？',
};
