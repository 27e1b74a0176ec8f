import { label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** Each digit and its place on the ledge: from left to right they would be the solution. */
const digits = [
  [3, 110],
  [1, -110],
  [5, 220],
  [6, -220],
  [7, 0],
];
const columns = [-10, 105, 220];
const box = (x: number, y: number) => node('', { at: [x, y], size: [96, 96] });

export default levelScene(
  '五张卡片都用上，让算式成立',
  sprite('', 'board', { at: [0, -60] }),
  sprite('equation', 'equation', { at: [80, 50] }),
  sprite('role', 'role', { at: [-185, -150] }),
  sprite('', 'desk', { at: [0, -60] }),
  node('boxs', {}, ...columns.map(x => box(x, 200)), ...columns.slice(1).map(x => box(x, 88))),
  node(
    'answers',
    { at: [0, -345] },
    ...digits.map(([digit, x], index) =>
      sprite(
        '',
        `figure_${index + 1}`,
        { at: [x, 0] },
        label('', `${digit}`, { fontSize: 62, bold: true, color: '#5a3a26' }),
      ),
    ),
  ),
);

export const texts: LevelTexts = {
  win: '加起来，正好382！',
  over: '他算到一半，把自己也加进去了',
  tips: ['三百八十二的3，从哪张卡片来？', '上面拖3、6、5，下面拖1、7：365+17=382'],
  share: '五个数字，拼出一道加法题！',
};
