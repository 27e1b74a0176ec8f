import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('title1', '英雄下班了，快把“'), word('title2', '披风'), word('title3', '”藏好')],
  sprite('bus', 'bus', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [150, -170] }),
  sprite(
    'tshirt',
    'tshirt',
    // It passes in front of the prompt.
    { at: [-90, 70], depth: 2 },
    node('checkNode1', { at: [0, 10], size: [200, 190] }),
    node('checkNode2', { at: [0, -40], size: [230, 170] }),
  ),
);

export const texts: LevelTexts = {
  win: '“披风”盖得严严实实，谁也看不见！',
  over: '“披风”还明明白白地写着呢',
  tips: ['要藏的那两个字，写在哪儿？', '把披风拖到题目的“披风”两个字上，全盖住'],
  share: '超级英雄也要坐车回家，可别被认出来！',
};
