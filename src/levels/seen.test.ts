import { expect, test } from 'vitest';
import { drag, type Move, play } from '../engine/testing/play.ts';
import { within } from '../engine/testing/waiting.ts';
import { LevelPlayedResultType } from '../level/LevelPlayedResultType.ts';
import { openLevel } from '../level/testing/openLevel.ts';

async function isWon(name: string, move: Move) {
  const level = await openLevel(name);
  await play(move);
  return within(5, () => level.playedResultType === LevelPlayedResultType.Win);
}

const directions = [0, 1, 2, 3, 4, 5, 6, 7].map(eighth => (eighth * Math.PI) / 4);

/** Covers, and how far from home one sees what was under them, whatever still touches it. */
test.each([
  ['LevelPell8_1', 'hairs/1', 45],
  ['LevelPell8_43', 'hat', 160],
  ['LevelSorrel4_5', 'shirt', 90],
  ['LevelSorrel13_34', 'glasses', 50],
])('%s is won whichever way the %s goes', async (name, cover, far) => {
  for (const direction of directions) {
    const [right, up] = [far * Math.cos(direction), far * Math.sin(direction)];
    expect(await isWon(name, drag(cover, [right, up])), `${right} to the right, ${up} up`).toBe(true);
  }
});

/** Somebody is a whole figure, and a barrel more than its rim. */
test.each([
  ['LevelPell8_107', 'scarf_2', 'boy_body'],
  ['LevelPell7_11', 'title/question', 'pirate'],
  ['LevelSorrel7_123', 'portal2', 'closestool'],
  ['LevelSorrel17_337', 'title', 'tap'],
])('%s is won with the %s on the %s', async (name, thing, target) => {
  expect(await isWon(name, drag(thing, target))).toBe(true);
});
