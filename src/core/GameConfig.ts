import { eachChapter, levelCountOf } from './chapters.ts';
import { counters } from './counters.ts';
import { day } from './day.ts';
import { grow } from './grow.ts';
import { household } from './household.ts';
import { kept } from './kept.ts';
import { ProductConfig } from './ProductConfig.ts';
import { presentMoney } from './presentMoney.ts';
import { progress } from './progress.ts';
import { purses } from './purse.ts';
import { Event, saved } from './saved.ts';

/** The game's memory: all that the player has reached, owns and has seen. */
export const GameConfig = {
  // Spreading so many fields takes ten times as long.
  Instance: Object.assign(
    {
      ...saved,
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
    Object.fromEntries(Object.entries(kept).map(([name, { key }]) => [name, key])) as Record<keyof typeof kept, string>,
  ),
  HasVirtualCoinkey: ProductConfig.HasVirtualCoinkey,
  /** How many levels are played of each chapter: `LevelCount`, `LevelCount2` … */
  ...eachChapter(chapter => ({ LevelCount: levelCountOf(chapter) })),
};
