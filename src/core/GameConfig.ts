import { eachChapter, levelCountOf } from './chapters.ts';
import { counters } from './counters.ts';
import { day } from './day.ts';
import { grow } from './grow.ts';
import { household } from './household.ts';
import { ProductConfig } from './ProductConfig.ts';
import { presentMoney } from './presentMoney.ts';
import { progress } from './progress.ts';
import { purses } from './purse.ts';
import { savegame } from './savegame.ts';
import { Event, storedTexts } from './storedTexts.ts';

/**
 * The game's memory: all that the player has reached, owns and has seen. How a win gets into the browser's store:
 * 1. The level calls `winLevel`, one of the operations that the files of this folder put together here.
 * 2. It raises `lastLevel` in `savegame.ts`, the list of all that is stored, each with its key and its first value.
 * 3. `storedValue.ts` makes a text of the new value, and `storedTexts.ts` announces that text and writes it.
 * 4. It lands in the engine's `store`, which is the host's: `main.ts` began with `keepIn(host.store)`.
 */
export const GameConfig = {
  // Spreading so many fields takes ten times as long.
  Instance: Object.assign(
    {
      ...storedTexts,
      ...purses,
      ...counters,
      ...day,
      ...household,
      ...presentMoney,
      ...grow,
      /** When the result screen may offer its video again; forgotten with the page. */
      adjustWinLayer: { levelIndex: 0, rangeIndex: 0 },
    },
    progress,
  ),
  Event,
  /** Where the store holds each thing. */
  Key: Object.freeze(
    Object.fromEntries(Object.entries(savegame).map(([name, { key }]) => [name, key])) as Record<
      keyof typeof savegame,
      string
    >,
  ),
  HasVirtualCoinkey: ProductConfig.HasVirtualCoinkey,
  /** How many levels are played of each chapter: `LevelCount`, `LevelCount2` … */
  ...eachChapter(chapter => ({ LevelCount: levelCountOf(chapter) })),
};
