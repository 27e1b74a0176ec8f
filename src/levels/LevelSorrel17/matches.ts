import { node, type Plan } from '../../engine/plan.ts';
import { sprite } from '../../engine/sprite.ts';

/** Half the height of a digit is one match. */
const MATCH = 88;
const HALF = MATCH / 2;

/** Where the strokes of a digit are, from its middle, and how they are turned: the sides stand, the others lie. */
const strokes = {
  top: [0, MATCH, 90],
  middle: [0, 0, 90],
  foot: [0, -MATCH, 90],
  upperLeft: [-HALF, HALF, 0],
  upperRight: [HALF, HALF, 0],
  lowerLeft: [-HALF, -HALF, 0],
  lowerRight: [HALF, -HALF, 0],
};
type Stroke = keyof typeof strokes;

const digits: Record<number, Stroke[]> = {
  0: ['top', 'upperLeft', 'upperRight', 'lowerLeft', 'lowerRight', 'foot'],
  1: ['upperRight', 'lowerRight'],
  3: ['top', 'upperRight', 'middle', 'lowerRight', 'foot'],
  4: ['upperLeft', 'upperRight', 'middle', 'lowerRight'],
  5: ['top', 'upperLeft', 'middle', 'lowerRight', 'foot'],
  6: ['top', 'upperLeft', 'middle', 'lowerLeft', 'lowerRight', 'foot'],
  8: ['top', 'upperLeft', 'upperRight', 'middle', 'lowerLeft', 'lowerRight', 'foot'],
  9: ['top', 'upperLeft', 'upperRight', 'middle', 'lowerRight', 'foot'],
};

const match = (x: number, y = 0, rotation = 0, name = 'match') =>
  sprite(name, 'match', { at: [x, y], rotation, leastGrip: 40 });

/** A digit, of which the strokes that matter can have names: `digit(6, -212, { middle: 'bar' })`. */
export const digit = (value: number, at: number, names: Partial<Record<Stroke, string>> = {}): Plan[] =>
  digits[value].map(stroke => {
    const [x, y, rotation] = strokes[stroke];
    return match(at + x, y, rotation, names[stroke]);
  });

export const minus = (x: number) => match(x, 0, 90);
export const plus = (x: number, upright: string) => [minus(x), match(x, 0, 0, upright)];
export const equals = (x: number) => [match(x, 16, 90), match(x, -16, 90)];

/** Where a match belongs in the digit that stands there. */
export const gap = (name: string, at: number, stroke: Stroke) => {
  const [x, y, rotation] = strokes[stroke];
  return node(name, { at: [at + x, y], rotation });
};
