import { node, type Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';
import { type LevelTexts, levelScene } from '../../level/levelScene.ts';

/** Half the height of a digit is one match. */
const MATCH = 88;

const lying = (x: number, y: number) => sprite('match', 'match', { at: [x, y], rotation: 90, leastGrip: 40 });
const standing = (x: number, y: number) => sprite('match', 'match', { at: [x, y], leastGrip: 40 });

/** The strokes of a digit: top, middle and foot, and those at its sides. */
const strokes: Record<string, (x: number) => Plan> = {
  top: x => lying(x, MATCH),
  middle: x => lying(x, 0),
  foot: x => lying(x, -MATCH),
  upperLeft: x => standing(x - MATCH / 2, MATCH / 2),
  upperRight: x => standing(x + MATCH / 2, MATCH / 2),
  lowerRight: x => standing(x + MATCH / 2, -MATCH / 2),
};
const digit = (x: number, ...names: string[]) => names.map(name => strokes[name](x));

export default levelScene(
  '让这个等式成立',
  sprite('table', 'table', { at: [0, -60] }),
  node(
    'mainLayer',
    { at: [0, -40], scale: 0.94 },
    ...digit(-212, 'top', 'upperLeft', 'middle', 'lowerRight', 'foot'),
    lying(-98, 16),
    lying(-98, -16),
    ...digit(-44, 'upperRight', 'lowerRight'),
    lying(98, 0),
    ...digit(212, 'top', 'upperLeft', 'upperRight', 'middle', 'lowerRight', 'foot'),
  ),
);

export const texts: LevelTexts = {
  win: '倒过来，6-1=5，没毛病！',
  over: '少一根多一根，都不对',
  tips: ['火柴一根也不用动，换个方向看看', '把手机倒过来拿'],
  share: '5=1-9？一根火柴都不许动！',
};
