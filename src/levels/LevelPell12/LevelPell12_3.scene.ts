import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '饼干是同桌的，别让他偷吃',
  sprite('classroom', 'classroom', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-165, -140] }),
  sprite('boy', 'boy', { at: [140, -150] }),
  sprite('shy', 'shy', { at: [140, -79], active: false }),
  sprite('desk', 'desk', { at: [0, -304] }),
  sprite('biscuits', 'biscuits', { at: [-35, -150] }),
  sprite(
    'hand_2',
    'hand_2',
    { at: [183, -182], anchor: [0.16, 0.14] },
    node('grip', { at: [70, 62], size: [120, 120] }),
  ),
  sprite(
    'hand_1',
    'hand_1',
    { at: [97, -182], anchor: [0.9, 0.16] },
    node('grip', { at: [-88, 56], size: [165, 120] }),
  ),
);

export const texts: LevelTexts = {
  win: '手缩回来了，饼干一块没少',
  over: '饼干们抱紧了自己的巧克力豆',
  tips: ['他的哪只手伸向了饼干？', '把他伸向饼干的手往右拖回去'],
  share: '上课铃还没响，饼干香得他坐不住',
};
