import type { ComponentClass } from '../../engine/component.ts';
import { Node } from '../../engine/node.ts';
import { node } from '../../engine/plan.ts';
import { drag, type Move, type Way } from '../../engine/testing/play.ts';
import { type Level, level } from '../Level.ts';
import { visit } from './visit.ts';

/**
 * A thing of 100 × 100 in the middle of the play area, and another one 200 to its right. They answer as those of the level
 * with that name, and its script stands on the base.
 */
export async function openThings<Base extends ComponentClass<Level> = typeof Level>(levelName?: string, base?: Base) {
  const { level: script, ...visitor } = await visit(
    level({ thing: Node, other: Node }, base),
    node('thing', { size: [100, 100] }),
    node('other', { size: [100, 100], at: [200, 0] }),
  );
  const { thing, other } = script;
  if (levelName) script.levelName = levelName;
  return { level: script, thing, other, where: () => [Math.round(thing.x), Math.round(thing.y)], ...visitor };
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
