import { store } from '../engine/store.ts';
import { type Chapter, chapters, levelCountOf, named, particularNumPerRange } from './chapters.ts';
import { parsed } from './forms.ts';
import { ProductConfig } from './ProductConfig.ts';
import { addLevels, always, comfort, savegame } from './savegame.ts';

/**
 * A video opens the first level of a range ahead of time. Every other gap was passed over on the way up, in a version
 * that had fewer levels.
 */
function closeGaps(chapter: Chapter) {
  const { key, get } = savegame[named('lastLevelArrayOf20Range', chapter)];
  if (!store.getItem(key)) return;
  const unlocked = new Set(get());
  const passed: number[] = [];
  let isOnTheWay = false;
  for (let level = levelCountOf(chapter); level > 0; level--)
    if (unlocked.has(level)) isOnTheWay = level % particularNumPerRange !== 1;
    else if (isOnTheWay) passed.push(level);
  if (passed.length) addLevels('lastLevelArrayOf20Range', chapter, passed);
}

/**
 * Whoever was through with a chapter could enter the next one, which older versions didn't note. How many levels a
 * chapter had when the game was last played is told by its list of tips.
 */
function keepOpened() {
  const had = (chapter: Chapter) => {
    const tips = parsed(store.getItem(savegame[named('allLevelTipsOpenState', chapter)].key));
    return Array.isArray(tips) ? tips.filter(Array.isArray).length : 0;
  };
  if (chapters.every(chapter => had(chapter) >= levelCountOf(chapter))) return;
  let isThrough = false;
  for (const chapter of chapters.filter(had)) {
    const { key, readable, raise } = savegame[named('lastLevel', chapter)];
    if (isThrough) raise(1);
    isThrough = (readable(store.getItem(key)) ?? 0) > had(chapter);
  }
}

/** Makes a new player's store whole, a damaged one sound again, and that of another version one of this. */
export function settleStore() {
  comfort();
  chapters.forEach(closeGaps);
  keepOpened();
  for (const value of Object.values(always)) value.settle();
  if (ProductConfig.isTmpForQuenbyHessel) savegame.propTipsCards.set(9999);
}
