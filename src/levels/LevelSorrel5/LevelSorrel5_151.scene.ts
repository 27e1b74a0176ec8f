import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

export default levelScene(
  '想吃冰淇淋，可她盯得紧！',
  sprite('parlour', 'parlour', { at: [0, -60] }),
  sprite('line', 'line', { at: [0, 250] }),
  sprite('girl', 'girl', { at: [-40, 45] }, node('eyeNode', { at: [0, 78], size: [70, 60] })),
  sprite('eater', 'eater', { at: [174, -18], active: false }),
  sprite('counter', 'counter', { at: [0, -252] }),
  sprite('cone', 'cone', { at: [185, -60] }),
  sprite('ice', 'ice', { at: [185, 45] }),
  sprite('saucer1', 'saucer', { at: [-190, -215], in: 'saucers' }),
  sprite('saucer2', 'saucer', { at: [0, -215], in: 'saucers' }),
  sprite('saucer3', 'saucer', { at: [190, -215], in: 'saucers' }),
  sprite('feces1', 'feces1', { at: [-190, -215], in: 'piles' }),
  sprite('feces2', 'feces1', { at: [0, -215], in: 'piles' }),
  sprite('feces3', 'feces1', { at: [190, -215], in: 'piles' }),
  sprite('money', 'money', { at: [0, -338], rotation: -5 }),
);

export const texts: LevelTexts = {
  win: '眼睛一遮，什么也看不见！',
  over: '她盯得冰淇淋都出汗了',
  tips: ['什么东西最能蒙住人的眼睛？', '把钞票拖到她的眼睛上'],
  share: '最后一个冰淇淋，她看得可紧了！',
};
