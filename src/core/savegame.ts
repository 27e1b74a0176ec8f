import { store } from '../engine/store.ts';
import { type Chapter, eachChapter, levelCountOf, named } from './chapters.ts';
import { asCount, asNumber, asNumbers, asRecord, asText } from './forms.ts';
import { grow } from './grow.ts';
import { storedTexts } from './storedTexts.ts';
import { storedNumber, storedRecord } from './storedValue.ts';

const MILLISECONDS_A_DAY = 86_400_000;
export const today = () => Math.ceil(Date.now() / MILLISECONDS_A_DAY);

/** Two marks for each level: whether its first and its second tip were opened. */
const tips = (levels: number) => (found: any) =>
  Array.from({ length: Math.max(levels, Array.isArray(found) ? found.length : 0) }, (_, index) =>
    [0, 1].map(tip => (found?.[index]?.[tip] ? 1 : 0)),
  );

const rewards = (found: any) => {
  const given = (kind: string) => ({
    presentMoney: { todayFrequency: asCount(found?.[kind]?.presentMoney?.todayFrequency) ?? 0 },
  });
  return { adVideo: given('adVideo'), share: given('share') };
};

const plays = (found: any) =>
  Array.from({ length: Math.max(levelCountOf(1), Array.isArray(found) ? found.length : 0) }, (_, index) => ({
    levelTag: index + 1,
    playFrequency: asCount(found?.[index]?.playFrequency) ?? 0,
  }));

/** A count that no level allows can't be read. */
const companions = (most: number) => (found: any) => {
  const IDArray = asNumbers(found?.IDArray)?.filter(id => id > 0) ?? [];
  return {
    count: Number.isInteger(found?.count) && found.count >= 0 && found.count <= most ? found.count : IDArray.length,
    currentID: asNumber(found?.currentID) ?? IDArray.slice(-1)[0] ?? 0,
    IDArray,
  };
};

const mostCompanions = grow.wifeData.slice(-1)[0].wifenum;

export const upTo = (level: number) => Array.from({ length: Math.max(1, level) }, (_, index) => index + 1);

/** Those numbers that can be levels, if only in another version. */
export const asLevels = (found: unknown) => asNumbers(found)?.filter(level => level > 0);

const progress = eachChapter(chapter => {
  const first = chapter === 1 ? 1 : 0;
  const number = chapter === 1 ? '' : `_${chapter}`;
  const count = levelCountOf(chapter);
  return {
    /** Highest unlocked level. */
    lastLevel: storedNumber(`lastLevel2${number}`, first, {
      least: first,
      end: count + 1,
      unreadable: Math.min(5, count),
    }),
    currentLevel: storedNumber(`currentLevel2${number}`, first, { end: count }),
    allLevelTipsOpenState: storedRecord(`allLevelTipsOpenState${number}`, tips(count)),
    wonLevels: storedRecord(`wonLevels${number}`, found => asLevels(found) ?? wonBefore(chapter)),
  };
});

/** Older versions kept only which levels may be played: whoever won one could play the next. */
function wonBefore(chapter: Chapter): number[] {
  const highest = savegame[named('lastLevel', chapter)].get();
  const open = savegame[named('lastLevelArrayOf20Range', chapter)].get();
  return open.filter(level => level + 1 === highest || (level < highest && open.includes(level + 1)));
}

/** What every store holds from the first launch on. */
export const always = {
  recordDayFrom19700101: storedNumber('recordDayFrom19700101', today),
  todayRewardData: storedRecord('todayRewardData', rewards),
  todayDate: storedNumber('todayDate', () => new Date().getDate()),
  inLevel: storedNumber('inLevel'),
  virtualCoinkey: storedNumber('virtualCoinkey2'),
  propTipsCards: storedNumber('propTipsCards2'),
  tellUserShareFunction: storedNumber('tellUserShareFunction'),
  wxShareSameOpenGIDTodayInfoTime: storedNumber('wxShareSameOpenGIDTodayInfoTime'),
  showedStartGift: storedNumber('showedStartGift'),
  frequencyShareStartGift: storedNumber('frequencyShareStartGift'),
  showedStartGift2: storedNumber('showedStartGift2'),
  frequencyShareStartGift2: storedNumber('frequencyShareStartGift2'),
  frequencyShareLevelTopbar: storedNumber('frequencyShareLevelTopbar'),
  hasShareJudgeCallback: storedNumber('hasShareJudgeCallback', 1),
  startSceneVideoBtnWifeReceive: storedNumber('isStartSceneVideoBtnWifeReceive'),
  frequencySharePresentMoney: storedNumber('frequencySharePresentMoney'),
  userRegisterDateTime: storedNumber('userRegisterDateTime', Date.now),
  RecordAllLevelState: storedRecord('RecordAllLevelState', plays),
  currentHeroIDKey: storedNumber('currentHeroIDKey', 0, { end: grow.nameData.length }),
  currentHouseIDKey: storedNumber('currentHouseIDKey', 1, { least: 1, end: grow.buildData.length }),
  currentHouseIDTipsKey: storedNumber('currentHouseIDTipsKey', 0, { end: grow.buildData.length }),
  wifeInfoKey: storedRecord('wifeInfoKey', companions(mostCompanions)),
  wifeNumTipsKey: storedNumber('wifeNumTipsKey', -1, { least: -1, end: mostCompanions }),
  easterEggWifeInfoKey: storedRecord('easterEggWifeInfoKey', companions(mostCompanions + 1)),
  ...progress,
};

/** What it holds once there is something to remember. */
const sometimes = {
  openGIdKey: storedRecord('openGIdKey2', (found): unknown[] => (Array.isArray(found) ? found : [])),
  ipLocal: storedRecord('ipLocal', found => (asText(found?.city) ? { city: found.city as string } : undefined)),
  /** Videos watched toward opening a chapter, by its number. */
  adVideoShowFrequencyForUnlockNewLevelOrder: storedRecord(
    'adVideoShowFrequencyForUnlockNewLevelOrder',
    found => asRecord(found) ?? {},
  ),
  presentMoney: storedRecord('presentMoney', asRecord),
  /** One bit for each thing that was exchanged. */
  levelExchangedInfo: storedNumber('levelExchangedInfo', 1),
  /** The levels that may be chosen. Without a list they are all those up to the highest. */
  ...eachChapter(chapter => ({
    lastLevelArrayOf20Range: storedRecord(`lastLevelArrayOf20Range${chapter === 1 ? '' : chapter}`, found => {
      const levels = asLevels(found);
      const highest = progress[named('lastLevel', chapter)].get();
      return levels?.length ? levels : upTo(Math.min(highest, levelCountOf(chapter)));
    }),
  })),
};

/** Everything that the game state keeps: its key in the store, its form, and what a new player has. */
export const savegame = { ...always, ...sometimes };

/** Adds levels of a chapter to those that may be chosen, or to those that were won. */
export function addLevels(list: 'lastLevelArrayOf20Range' | 'wonLevels', chapter: Chapter, levels: number[]) {
  const { key, get } = savegame[named(list, chapter)];
  const all = new Set([...get(), ...levels]);
  store.setItem(key, JSON.stringify([...all].sort((one, other) => one - other)));
}

/** For a player whose highest level has come back. */
export const unlockUpToHighest = (chapter: Chapter) =>
  addLevels('lastLevelArrayOf20Range', chapter, upTo(savegame[named('lastLevel', chapter)].get()));

/** Who has lost both progress and companions finds some company again. A backup, which brings only the progress back, waits for it. */
export function comfort() {
  const { lastLevel, wifeInfoKey } = savegame;
  const highest = store.getItem(lastLevel.key);
  const lostProgress = highest && !lastLevel.readable(highest);
  const lostCompanions =
    store.getItem(wifeInfoKey.key) && !asNumbers(storedTexts.getObjectItem(wifeInfoKey.key)?.IDArray);
  if (lostProgress && lostCompanions) wifeInfoKey.set({ count: 5, currentID: 11, IDArray: [7, 8, 9, 10, 11] });
}
