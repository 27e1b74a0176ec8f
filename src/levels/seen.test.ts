import { expect, test } from 'vitest';
import { drag, inTurn, type Move, play } from '../engine/testing/play.ts';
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

/** Just beyond the edge lies what wins; whoever has never panned there can't have meant it. */
test.each<[level: string, thing: string, toTheEdge: [number, number], free: [number, number]]>([
  ['LevelPellIP1_10', 'lid', [430, 250], [0, 250]],
  ['LevelSorrel17_3', 'man', [460, 100], [-20, 200]],
])('%s is won at the edge only by who has looked beyond it', async (name, thing, toTheEdge, free) => {
  const bring = drag(thing, toTheEdge);
  expect(await isWon(name, bring)).toBe(false);
  expect(await isWon(name, inTurn(drag(free, [-340, 0]), drag(free, [340, 0]), bring))).toBe(true);
});
