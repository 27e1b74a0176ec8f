import { events } from '../engine/events.ts';
import { eachChapter, named } from './chapters.ts';
import { EventKey } from './EventKey.ts';
import { savegame, upTo } from './savegame.ts';

/** How far the player is in each chapter: `getLastLevel` in the first, `getLastLevel10` in the tenth. */
export const progress = eachChapter(chapter => {
  const highest = savegame[named('lastLevel', chapter)];
  const current = savegame[named('currentLevel', chapter)];
  const unlocked = savegame[named('lastLevelArrayOf20Range', chapter)];
  const won = savegame[named('wonLevels', chapter)];
  const tips = savegame[named('allLevelTipsOpenState', chapter)];

  const setLastLevelArrayOf20Range = (levels: number[]) => {
    const ascending = [...levels].sort((one, other) => one - other);
    console.log('newArr ==>', ascending);
    unlocked.set(ascending);
    return true;
  };
  const unlock = (levels: number[]) => setLastLevelArrayOf20Range([...new Set([...unlocked.get(), ...levels])]);
  const getTipsExistCount = (position = current.get() - 1) =>
    tips.get()[position]?.filter(isOpen => isOpen).length ?? 0;

  return {
    /** The player may choose every level up to this one. */
    openUpTo(level: number) {
      highest.raise(level);
      unlock(upTo(level));
    },

    getWonLevels: won.get,
    /** It counts as won from now on, and the player may choose it and the next one. */
    winLevel(level: number) {
      // The chapter may not have it.
      if (level < 1) return;
      won.set([...new Set([...won.get(), level])]);
      highest.raise(level + 1);
      unlock([level, level + 1]);
    },

    /** 0 while the chapter is locked; after its last level one more than it has. */
    getLastLevel: highest.get,
    setLastLevel: highest.raise,
    getCurrentLevel: current.get,
    setCurrentLevel: current.set,

    /** A range of twenty is open when its first level is among these. */
    getLastLevelArrayOf20Range: unlocked.get,
    setLastLevelArrayOf20Range,
    addLastLevelOf20Range: (level?: number) => !!level && setLastLevelArrayOf20Range([...unlocked.get(), level]),

    initTips: tips.settle,
    getTipsExistCount,
    /** Opens the next tip of the level, as long as it has one. */
    setTipsExistCount(position = current.get() - 1) {
      const all = tips.get();
      const next = getTipsExistCount(position);
      if (next >= 2 || !all[position]) return;
      all[position][next] = 1;
      tips.set(all);
      events.emit(EventKey.TipsOpened);
    },
  };
});
