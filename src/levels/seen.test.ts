import { expect, test } from 'vitest';
import { drag, play } from '../engine/testing/play.ts';
import { within } from '../engine/testing/waiting.ts';
import { LevelPlayedResultType } from '../level/LevelPlayedResultType.ts';
import { openLevel } from '../level/testing/openLevel.ts';

const ways = [0, 1, 2, 3, 4, 5, 6, 7].map(eighth => (eighth * Math.PI) / 4);

/** Covers, and so far from home one sees what was under them, whatever still touches it. */
test.each([
  ['LevelPell8_1', 'hairs/1', 45],
  ['LevelPell8_43', 'hat', 160],
  ['LevelSorrel4_5', 'shirt', 90],
  ['LevelSorrel13_34', 'glasses', 50],
])('%s is won whichever way the %s goes', async (name, cover, far) => {
  for (const way of ways) {
    const level = await openLevel(name);
    await play(drag(cover, [far * Math.cos(way), far * Math.sin(way)]));
    const isWon = await within(5, () => level.playedResultType === LevelPlayedResultType.Win);
    expect(isWon, `${Math.round(far * Math.cos(way))} to the right, ${Math.round(far * Math.sin(way))} up`).toBe(true);
  }
});
