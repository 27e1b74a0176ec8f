import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('title1', '英雄下班了，快把“'), word('title2', '披风'), word('title3', '”藏好')],
  sprite('bus', 'bus', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [150, -170] }),
  // It passes in front of the prompt.
  sprite('tshirt', 'tshirt', { at: [-90, 70], depth: 2 }),
);

export const texts: LevelTexts = {
  win: '“披风”盖得严严实实，谁也看不见！',
  over: '这么神气，想不看见都难',
  tips: ['要藏的那两个字，写在哪儿？', '把披风拖到题目的“披风”两个字上，全盖住'],
  share: '超级英雄也要坐车回家，可别被认出来！',
};
