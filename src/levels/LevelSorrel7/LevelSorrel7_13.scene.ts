import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { typedAnswer } from '../../level/pads/TypedAnswer.ts';

export default levelScene(
  '数数伸出的手指，倒着念是几？',
  sprite('market', 'market', { at: [0, -60] }),
  sprite('light', 'light', { at: [0, 195] }),
  sprite('stool1', 'stool', { at: [-200, -235] }),
  sprite('stool2', 'stool', { at: [200, -235] }),
  sprite('boy', 'boy', { at: [-185, -145] }),
  sprite('girl', 'girl1', { at: [185, -145] }),
  sprite('desk', 'desk', { at: [0, -215] }),
  sprite('cup1', 'cup1_1', { at: [-62, -107] }),
  sprite('cup2', 'cup2_1', { at: [62, -107] }, node('cupCheckNode1', { size: [80, 105] })),
  typedAnswer('answer', { at: [0, -356], maxLength: 6 }),
);

export const texts: LevelTexts = {
  win: '520！他说：我爱你！',
  over: '奶奶一愣：他可不是这么说的',
  tips: ['拳头伸出几根手指？剪刀和布呢？', '石头是0，剪刀是2，布是5，倒着念就是520。输入520，再点“确定”'],
  share: '爷爷打的暗号，你看得懂吗？',
};
