import { node } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';
import { digit, equals, gap, plus } from './matches.ts';

export default levelScene(
  '只动一根火柴，让等式成立',
  sprite('table', 'table', { at: [0, -60] }),
  node('gaps', { at: [0, 100] }, gap('checkNode', -222, 'upperRight'), gap('topOfNine', 212, 'top')),
  node(
    'mainLayer',
    { at: [0, 100] },
    ...digit(6, -222, { middle: 'middleOfSix', lowerLeft: 'sideOfSix' }),
    ...plus(-106, 'rightMatch'),
    ...digit(4, 0),
    ...equals(106),
    ...digit(4, 212),
  ),
);

export const texts: LevelTexts = {
  win: '两边相等，吃蛋糕咯！',
  over: '蛋糕先等等，这道题还没算平',
  tips: ['少一根火柴，加号会变成什么？', '把加号的竖棍拖到6的右上角，8-4=4'],
  share: '6+4=4？只能动一根火柴！',
};
