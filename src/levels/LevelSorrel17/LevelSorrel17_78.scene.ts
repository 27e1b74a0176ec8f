import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** The equation stands in one line, so many steps from its middle. */
const at = (step: number): { at: [number, number] } => ({ at: [step * 61, 95] });
const digit = (value: number, step: number) => sprite('num', `num${value}`, { ...at(step), in: 'numArr' });

export default levelScene(
  '只动一个数字，让等式成立',
  sprite('classroom', 'classroom', { at: [0, -60] }),
  sprite('pupils', 'pupils', { at: [0, -265] }),
  node('checkNode', { at: [150, 187], size: [194, 114] }),
  digit(1, -4),
  digit(0, -3),
  digit(1, -2),
  sprite('minus', 'minus', at(-1)),
  digit(1, 0),
  digit(0, 1),
  sprite('targetNum', 'num2', { ...at(2), in: 'numArr' }, node('Node', { size: [24, 24] })),
  sprite('equal', 'equal', at(3)),
  digit(1, 4),
);

export const texts: LevelTexts = {
  win: '10的平方是100，对啦！',
  over: '同学头上的问号，越冒越大',
  tips: ['哪种数字爱站在别人肩膀上？', '把102的2拖到右上角，变成10²'],
  share: '101-102=1？动一个数字就对了',
};
