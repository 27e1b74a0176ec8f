import { label } from '../../engine/label.ts';
import { node, type Plan, row } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

const STEP = 112;
const ink = { fontSize: 64, bold: true, color: '#fffaf0' };

/** Between two wagons is a gap for a plus sign. */
const train = (digits: string, y: number): Plan[] =>
  row(digits.length, STEP, (x, index) =>
    label(
      '',
      digits[index],
      { ...ink, at: [x, y], size: [70, 80] },
      ...(index < digits.length - 1 ? [node('gap', { at: [STEP / 2, 0], size: [40, 84] })] : []),
    ),
  );

export default levelScene(
  '放上加号，让两列火车的和相等',
  sprite('railway', 'railway', { at: [0, -60] }),
  node('numbers', {}, ...train('12345', 168), ...train('54321', -58)),
  node('adds', { at: [-95, -322] }, ...row(5, 66, x => sprite('', 'plus', { at: [x, 0], leastGrip: 66 }))),
  sprite('okBtn', 'okBtn', { at: [186, -322] }),
);

export const texts: LevelTexts = {
  win: '两边一样多，发车！',
  over: '一列重一列轻，站长不放行',
  tips: ['加号不够每个空都放，上面先放两个试试？', '拖加号：上面12+3+45，下面54+3+2+1，再点“发车”'],
  share: '12345和54321，怎么加才相等？',
};
