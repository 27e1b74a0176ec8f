import { beforeEach, describe, expect, test, vi } from 'vitest';
import { type Chapter, chapters, enterChapter, levelCountOf, named } from '../core/chapters.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { settleStore } from '../core/savegame.ts';
import { keepIn, memoryStore, store } from '../engine/store.ts';
import { farewell, isOpen } from './entry.ts';

const { Instance: memory } = GameConfig;
const { Instance: online } = OnlineConfig;
const LEVELS = levelCountOf(1);

beforeEach(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

type Progress = Partial<Record<Chapter, number>>;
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

describe.each([
  { version: 'the same levels', had: LEVELS, opened: [1, 2] },
  { version: 'a level more', had: LEVELS - 1, opened: [1, 2] },
  { version: 'four levels fewer', had: LEVELS + 4, opened: [1, 2] },
  { version: 'a chapter more', had: LEVELS, lacked: 2, opened: [1, 2, 3] },
] as const)('a version with $version takes nothing from a player who', ({ had, opened, ...then }) => {
  const lacked = 'lacked' in then ? then.lacked : undefined;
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
      expect(now).toBeGreaterThanOrEqual(Math.min(last, levelCountOf(chapter) + 1));
      // It may be needed again, also by the other version in another tab.
      expect(Number(store.getItem(lastLevelKey(chapter)))).toBeGreaterThanOrEqual(last);
    }
  });
});

test('to win a chapter opens the next one for good, unless only videos do', () => {
  for (const onlyVideos of [true, false]) {
    keepIn(memoryStore());
    enterChapter(12);
    online.adVideoToUnlockLevelOrder = onlyVideos;
    LevelOrderManager.winCurrentGameLevel(levelCountOf(12) - 1);
    expect(memory.getLastLevel14()).toBe(0);
    LevelOrderManager.winCurrentGameLevel(levelCountOf(12));
    expect(memory.getLastLevel14()).toBe(onlyVideos ? 0 : 1);
  }
});

test('whoever is through is only sent where he may play', () => {
  const through = { [lastLevelKey(26)]: `${levelCountOf(26) + 1}` };
  keepIn(memoryStore(through));
  // The chapter between is switched off, so that nobody can win it.
  expect(farewell(26)).toEqual({ says: '最后一关过啦，真厉害！' });
  keepIn(memoryStore({ ...through, [lastLevelKey(30)]: '1' }));
  expect(farewell(26)).toEqual({ says: '最后一关过啦！去玩「美女太疯狂」', next: 30 });
});
