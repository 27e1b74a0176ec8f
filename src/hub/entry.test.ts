/*
 * Checks that a player keeps his progress when he arrives with what another version stored, and
 * that chapters open and are offered by the rules in entry.ts. Each case first puts a memory store
 * in place with keepIn, because isOpen and farewell answer from the last levels kept there. The
 * first group then runs settleStore over the stored values, the second tuneChapters, and the last
 * asks farewell directly.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { type Chapter, chapters, levelCountOf, named } from '../core/chapters.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { settleStore } from '../core/settleStore.ts';
import { keepIn, memoryStore, store } from '../engine/store.ts';
import { meanwhile } from '../engine/testing/meanwhile.ts';
import { farewell, isOpen, tuneChapters } from './entry.ts';

const { Instance: memory } = GameConfig;
const { Instance: online, Status } = OnlineConfig;
/**
 * The cases count from today's number of levels, so they still hold when the first chapter grows
 * or shrinks.
 */
const LEVELS = levelCountOf(1);

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

type Progress = Partial<Record<Chapter, number>>;
/**
 * The raw key in the store, so that a test can write and read a last level without GameConfig's
 * getters.
 */
const lastLevelKey = (chapter: Chapter) => GameConfig.Key[named('lastLevel', chapter)];

/** What a version leaves behind that had so many levels in its first chapter, and maybe no second one. */
const storeOf = (levels: number, reached: Progress, lacks?: Chapter) =>
  Object.fromEntries(
    chapters
      .filter(chapter => chapter !== lacks)
      .flatMap(chapter => [
        [lastLevelKey(chapter), `${reached[chapter] ?? (chapter === 1 ? 1 : 0)}`],
        [
          GameConfig.Key[named('allLevelTipsOpenState', chapter)],
          JSON.stringify(Array(chapter === 1 ? levels : levelCountOf(chapter)).fill([0, 0])),
        ],
      ]),
  );

// "had" is how many levels the stored version knew. A player who is through has had + 1 stored:
// with four levels fewer now, that is LEVELS + 5.
describe.each([
  { version: 'the same levels', had: LEVELS, opened: [1, 2] },
  { version: 'a level more', had: LEVELS - 1, opened: [1, 2] },
  { version: 'four levels fewer', had: LEVELS + 4, opened: [1, 2] },
  { version: 'a chapter more', had: LEVELS, lacked: 2, opened: [1, 2, 3] },
] as const)('a version with $version takes nothing from a player who', ({ had, opened, ...then }) => {
  const lacked = 'lacked' in then ? then.lacked : undefined;
  // Where the second chapter was lacking, the third came right after the first, so progress is
  // stored there.
  const next = lacked ? 3 : 2;

  test.each<{ who: string; reached: Progress; opens: readonly Chapter[] }>([
    { who: 'is new', reached: { 1: 1 }, opens: [1] },
    { who: 'is in the middle', reached: { 1: 30 }, opens: [1] },
    { who: 'is through', reached: { 1: had + 1 }, opens: opened },
    { who: 'is in the next chapter', reached: { 1: had + 1, [next]: 4 }, opens: opened },
  ])('$who', ({ reached, opens }) => {
    keepIn(memoryStore(storeOf(had, reached, lacked)));
    settleStore();
    expect(chapters.filter(isOpen)).toEqual(opens);
    for (const chapter of [1, next] as const) {
      const last = reached[chapter] ?? 0;
      const now = memory[named('getLastLevel', chapter)]();
      // What the game reports may be capped at one past the last level: a stored LEVELS + 5 may
      // become LEVELS + 1, which still counts as through.
      expect(now).toBeGreaterThanOrEqual(Math.min(last, levelCountOf(chapter) + 1));
      // It may be needed again, also by the other version in another tab.
      expect(Number(store.getItem(lastLevelKey(chapter)))).toBeGreaterThanOrEqual(last);
    }
  });
});

// Chapter 14 opens by a win in 12, since chapterBefore passes over 13. With
// adVideoToUnlockLevelOrder set, isEarned is false whatever has been won.
test.each([
  { opener: 'a win', onlyVideos: false, opens: true },
  { opener: 'only a video', onlyVideos: true, opens: false },
])('where $opener opens a chapter, what was open stays open', ({ onlyVideos, opens }) => {
  keepIn(memoryStore({ [lastLevelKey(12)]: `${levelCountOf(12) + 1}` }));
  meanwhile(online, { status: Status.OnMarket, adVideoToUnlockLevelOrder: onlyVideos });
  expect(isOpen(14)).toBe(opens);
  expect(store.length, 'who asks changes nothing').toBe(1);
  // On the market, this stores a last level of 1 for an earned chapter. Below, 12 falls back to
  // level 3 and no longer counts as won, so 14 stays open by its own stored level alone.
  tuneChapters();
  // As in a version with more levels.
  store.setItem(lastLevelKey(12), '3');
  expect(isOpen(14)).toBe(opens);
});

test('whoever is through is only sent where he may play', () => {
  const through = { [lastLevelKey(26)]: `${levelCountOf(26) + 1}` };
  keepIn(memoryStore(through));
  // The chapter between is switched off, so that nobody can win it.
  expect(farewell(26)).toEqual({ says: '最后一关过啦，真厉害！' });
  // A stored 1 is enough for isOpen, whatever has been won before, so farewell can now name
  // chapter 30.
  keepIn(memoryStore({ ...through, [lastLevelKey(30)]: '1' }));
  expect(farewell(26)).toEqual({ says: '最后一关过啦！去玩「美女太疯狂」', next: 30 });
});
