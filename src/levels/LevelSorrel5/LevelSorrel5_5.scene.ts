import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene, word } from '../../level/levelScene.ts';

export default levelScene(
  [word('', '请把'), word('checkNode', '风衣'), word('', '剪成两半')],
  sprite('shop', 'shop', { at: [0, -60] }),
  sprite('girl', 'girl', { at: [-20, -75] }, node('clotheNode', { at: [-110, -20], size: [170, 250] })),
  sprite('box', 'box', { at: [-30, 210], active: false }),
  // They pass in front of the question.
  sprite('scissors', 'scissors', { at: [120, -345], depth: 2 }),
);

export const texts: LevelTexts = {
  win: '剪开的是字，风衣好好的！',
  over: '剪刀嘴痒，空咔嚓了两声',
  tips: ['除了模特身上，哪儿还有“风衣”？', '把剪刀拖到题目里的“风衣”两个字上'],
  share: '裁缝店的风衣卖掉了，怎么剪成两半？',
};
