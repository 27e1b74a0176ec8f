/*
 * Checks the search for the next playable level against a chapter with gaps and one without
 * places.
 */
import { expect, test, vi } from 'vitest';
import { playableFrom } from './builtLevels.ts';
import { enterChapter } from './chapters.ts';

// Of chapter 1's first three places only 1 and 3 are built, so 2 leads on to 3.
vi.mock('virtual:levels', () => ({ levels: { LevelSorrel17_30: {}, LevelSorrel17_38: {} } }));

test('passes over places whose levels are still being drawn', () => {
  expect([-1, 0, 1, 2, 3, 4, 365].map(place => playableFrom(place))).toEqual([
    undefined,
    undefined,
    'LevelSorrel17_30',
    'LevelSorrel17_38',
    'LevelSorrel17_38',
    undefined,
    undefined,
  ]);
  enterChapter(13);
  expect(playableFrom(1)).toBeUndefined();
});
