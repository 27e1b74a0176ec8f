import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '怎样让跷跷板两头一样高？',
  node(
    'mainLayer',
    {},
    sprite('playground', 'playground', { at: [0, -60] }),
    sprite('boy', 'boy', { at: [-10, -94] }, node('boyCheckNode', { at: [30, -10], size: [80, 80] })),
    sprite('balance', 'balance', { at: [0, -215] }),
    node(
      'plank',
      { at: [0, -165], rotation: -18 },
      sprite('sticker', 'sticker', {}),
      sprite(
        'girl1',
        'girl1',
        { at: [-190, -20], anchor: [0.5, 0], rotation: 18 },
        node('girlCheckNode_1', { at: [0, 25] }),
      ),
      sprite(
        'girl2',
        'girl2',
        { at: [190, -20], anchor: [0.5, 0], rotation: 18 },
        node('girlCheckNode_2', { at: [0, 25] }),
      ),
    ),
    sprite('bubble', 'bubble', { at: [-180, 70] }),
    sprite('phone', 'phone', { at: [10, -115], scale: 0 }),
  ),
);

export const texts: LevelTexts = {
  win: '没人坐，跷跷板最公平！',
  over: '裁判想判平手，良心不答应',
  tips: ['是谁把跷跷板压歪的？', '把两个女孩都从跷跷板上拖下来'],
  share: '背着大书包玩跷跷板，怎么才能平？',
};
