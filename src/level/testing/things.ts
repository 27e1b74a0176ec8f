import { Node } from '../../engine/node.ts';
import { node } from '../../engine/plan.ts';
import { drag, type Move, type Way } from '../../engine/testing/play.ts';
import { level } from '../Level.ts';
import { WriteLevel } from '../writing/WriteLevel.ts';
import { visit } from './visit.ts';

class Things extends level({ thing: Node, other: Node }, WriteLevel) {}

/** A thing of 100 × 100 in the middle of the play area, and another one 200 to its right. They answer as those of that level. */
export async function openThings(levelName?: string) {
  const { level, ...visitor } = await visit(
    Things,
    node('thing', { size: [100, 100] }),
    node('other', { size: [100, 100], at: [200, 0] }),
  );
  const { thing, other } = level;
  if (levelName) level.levelName = levelName;
  return { level, thing, other, where: () => [Math.round(thing.x), Math.round(thing.y)], ...visitor };
}

/** The way of a finger that rubs, so many strokes. */
export const toAndFro = (count: number, length = 40) =>
  Array.from({ length: count }, (_, stroke): Way => [stroke % 2 ? 3 - length : length, 0]);

/** To and fro under one finger, so many strokes. */
export const strokes = (count: number, place = 'thing', length?: number) =>
  drag(place, toAndFro(count, length), count * 0.1);

/** Something that happens between two moves. */
export const now = (happen: () => void): Move =>
  // biome-ignore lint/correctness/useYield: it takes no time
  function* () {
    happen();
  };
