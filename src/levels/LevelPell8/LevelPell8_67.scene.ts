import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '宝宝闭着嘴，汤怎么喂？',
  sprite('', 'kitchen', { at: [0, -60] }),
  sprite('role', 'closed', { at: [121, -60] }, node('mouth', { at: [0, -50], size: [150, 140] })),
  sprite('board', 'board', { at: [-250, 135], anchor: [0.08, 0.5] }, sprite('cup', 'cup', { at: [130, 66] })),
  sprite('nail_1', 'nail', { at: [-250, 135], leastGrip: 84 }),
  sprite('nail_2', 'loose', { at: [-30, 143], leastGrip: 84 }),
  sprite('', 'table', { at: [0, -302] }),
  sprite('effective', 'crash', { at: [-185, -225], active: false }),
  sprite('bowl', 'bowl', { at: [20, -320] }),
);

export const texts: LevelTexts = {
  win: '吓得张开嘴，原来这么好喝！',
  over: '汤都吹了三遍，一滴没少',
  tips: ['要是吓一跳，宝宝的嘴巴会怎样？', '点木板右边的钉子，杯子一响，就把汤拖到宝宝嘴边'],
  share: '宝宝不肯张嘴喝汤，你有什么妙招？',
};
