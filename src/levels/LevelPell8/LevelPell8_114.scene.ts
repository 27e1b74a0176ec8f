import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '三个垫子都顶在头上，别倒！',
  sprite('', 'market', { at: [0, -60] }),
  sprite('role', 'role_1', { at: [-6, -215] }),
  sprite('efficacy', 'efficacy', { at: [-6, -30], active: false }),
  sprite('brick_3', 'brick_3', { at: [205, -370] }),
  node(
    'cats',
    { at: [205, -172], size: [124, 66], anchor: [0.5, 0.45], leastGrip: 174 },
    sprite('brick_1', 'brick_1', {}),
    sprite('cat', 'cat', { at: [0, 48] }),
  ),
  sprite('brick_2', 'brick_2', { at: [-195, -365] }),
);

export const texts: LevelTexts = {
  win: '稳如泰山，猫都没醒！',
  over: '猫打着呼噜，请轻拿轻放',
  tips: ['大的在下，小的在上。猫愿意被压着吗？', '往头上拖垫子：先大的，再中号的，最后是睡着猫的小垫子'],
  share: '三个垫子一只猫，怎么顶才不倒？',
};
