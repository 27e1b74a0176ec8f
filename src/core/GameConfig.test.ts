/*
 * Takes the saved state through launches and play over a store in memory, and checks progress,
 * keys, daily counts, the household, repairs of damaged records and the backup file. A test
 * usually lays raw texts into the store with launchOver, changes the one shared state through its
 * methods, and then reads the answers or the texts that were written. Before each test the game is
 * launched over an empty store, so a test that lays in nothing begins as a new player.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { deliverArrivals } from '../engine/arrivals.ts';
import { events } from '../engine/events.ts';
import { keepIn, memoryStore, store } from '../engine/store.ts';
import { useHost } from '../host/host.ts';
import { quietFiles, quietHost } from '../host/quiet.ts';
import { backUpProgress, restoreProgress } from './backup.ts';
import { chapters, levelCountOf, named } from './chapters.ts';
import { startDay } from './day.ts';
import { GameConfig } from './GameConfig.ts';
import { judgeUpgrade } from './judgeUpgrade.ts';
import { today } from './savegame.ts';
import { settleStore } from './settleStore.ts';

const { Instance: state } = GameConfig;

/** All that the store holds. */
const texts = () => {
  // The result has the form that launchOver takes, so launchOver(texts()) stands for closing the
  // game and opening it again.
  const keys = Array.from({ length: store.length }, (_, index) => store.key(index)!);
  return Object.fromEntries(keys.map(key => [key, store.getItem(key)!]));
};

/**
 * The order matters: the store is in place before anything reads it, the backup is taken in before
 * the store is settled, and the day starts on settled records.
 */
function launchOver(found: Record<string, string> = {}) {
  keepIn(memoryStore(found));
  restoreProgress();
  settleStore();
  startDay();
}

/** What is heard on the notice board while something happens. */
function heard(name: string, happens: () => void) {
  // Only what is announced before happens() returns is caught; the listener comes off again so
  // that later changes don't count.
  const news: unknown[] = [];
  const listener = (data: unknown) => news.push(data);
  events.on(name, listener);
  happens();
  events.off(name, listener);
  return news;
}

beforeEach(() => {
  for (const how of ['log', 'warn', 'error'] as const) vi.spyOn(console, how).mockImplementation(() => {});
  launchOver();
});

test('a new player has one level, and a whole store', () => {
  const found = texts();
  // The names of the keys mislead: lastLevel2 belongs to the first chapter and lastLevel2_2 to the
  // second, while the method getLastLevel2 asks for the second.
  expect(found).toMatchObject({
    lastLevel2: '1',
    currentLevel2: '1',
    lastLevel2_2: '0',
    lastLevel2_104: '0',
    allLevelTipsOpenState_13: '[]',
    propTipsCards2: '0',
    hasShareJudgeCallback: '1',
    wifeNumTipsKey: '-1',
    todayRewardData: '{"adVideo":{"presentMoney":{"todayFrequency":0}},"share":{"presentMoney":{"todayFrequency":0}}}',
  });
  expect(JSON.parse(found.allLevelTipsOpenState)).toHaveLength(levelCountOf(1));
  // The lists of unlocked levels are not written for a new player, yet each chapter's getter
  // answers with level 1.
  expect(Object.keys(found).filter(key => key.startsWith('lastLevelArrayOf20Range'))).toEqual([]);
  for (const chapter of chapters) expect(state[named('getLastLevelArrayOf20Range', chapter)]()).toEqual([1]);
  expect(state).not.toHaveProperty('getLastLevel99');
});

test('progress only rises, each chapter by itself', () => {
  expect(state.setLastLevel2(5)).toBe(true);
  // The same level again is no progress: the answer is false and nothing is announced.
  expect(heard('GameConfigEventUpdate', () => expect(state.setLastLevel2(5)).toBe(false))).toEqual([]);
  expect([state.getLastLevel(), state.getLastLevel2(), state.getLastLevel20()]).toEqual([1, 5, 0]);

  // The list is kept in rising order, however it was given; level 0 is refused.
  state.setLastLevelArrayOf20Range([41, 1, 21]);
  expect(state.addLastLevelOf20Range(61)).toBe(true);
  expect(state.addLastLevelOf20Range(0)).toBe(false);
  expect(store.getItem('lastLevelArrayOf20Range')).toBe('[1,21,41,61]');

  state.setCurrentLevel(3);
  // The third call changes nothing, as a level has no more than two tips to open. Without an
  // argument the count is that of the current level, and the argument counts from 0, so 2 means
  // level 3; -1 gives 0.
  for (const opened of [1, 2, 2]) {
    state.setTipsExistCount();
    expect([state.getTipsExistCount(), state.getTipsExistCount(2), state.getTipsExistCount(-1)]).toEqual([
      opened,
      opened,
      0,
    ]);
  }
});

test('what was won is told apart from what may be played, also by the stores of older versions', () => {
  for (const level of [1, 2, 3, 4, 5, 6]) state.winLevel(level);
  // This unlocks level 21 without winning it, so it must not turn up among the won ones.
  state.addLastLevelOf20Range(21);
  expect(state.getWonLevels()).toEqual([1, 2, 3, 4, 5, 6]);
  // An older store has no list of won levels. It is derived from the highest level, which is
  // itself not won yet: 7 gives 1 to 6.
  launchOver({ lastLevel2: '7', lastLevelArrayOf20Range: '[1,2,3,4,5,6,7,21]' });
  expect(state.getWonLevels()).toEqual([1, 2, 3, 4, 5, 6]);
  // Two levels of a chapter of films were looked at, and the last of another was won.
  launchOver({ lastLevel2_100: '1', lastLevelArrayOf20Range100: '[1,2]', lastLevel2_101: '4' });
  expect([state.getWonLevels100(), state.getWonLevels101()]).toEqual([[], [1, 2, 3]]);
});

test('levels that older versions passed over are unlocked, but none before a range that a video has opened', () => {
  // The gaps up to the highest level, 74, are filled, and so is the one from 102 to 105, whose
  // range begins at 101. Levels 75 to 100 stay locked.
  launchOver({ lastLevel2: '74', lastLevelArrayOf20Range: '[1,2,5,6,59,73,74,101,102,105]' });
  const levels = state.getLastLevelArrayOf20Range();
  expect(levels).toEqual([...Array.from({ length: 74 }, (_, index) => index + 1), 101, 102, 103, 104, 105]);
  // Of the 74 levels reached the last is still to be won, and those from 101 on don't count as
  // won.
  expect(state.getWonLevels()).toHaveLength(73);
});

test('keys are spent only when they are there, and every change is announced', () => {
  const count = 'GameConfigEventUpdatePropTipsCard';
  expect(heard(count, () => state.addPropTipsCard(3))).toEqual([3]);
  // Asking for 4 keys when there are 3 spends none and announces nothing.
  expect(heard(count, () => expect(state.usePropTipsCard(4)).toBe(false))).toEqual([]);
  expect(heard(count, () => expect(state.usePropTipsCard(3)).toBe(true))).toEqual([0]);
  // Whoever hears the general event during the addition below must still read the old count, 0 and
  // not 1.
  events.once('GameConfigEventUpdate', () => expect(state.getPropTipsCard()).toBe(0));
  state.addPropTipsCard(1);
});

test('groups count once, and for a day', () => {
  // These dates are in local time, unlike those of the rewards in the next test.
  vi.useFakeTimers({ now: new Date(2030, 0, 5) });
  launchOver();
  for (const group of ['one', 'two', 'one']) state.setOpenGIdKey(group);
  state.checkDateIsSame();
  expect(state.getOpenGIdKey()).toEqual(['one', 'two']);
  vi.setSystemTime(new Date(2030, 0, 6));
  state.checkDateIsSame();
  // An empty list is stored as an empty text, and todayDate holds only the day of the month.
  expect([state.getOpenGIdKey(), store.getItem('openGIdKey2'), store.getItem('todayDate')]).toEqual([[], '', '6']);
});

test('rewards of the day are counted anew after midnight UTC', () => {
  vi.useFakeTimers({ now: Date.UTC(2030, 0, 5, 23, 50) });
  launchOver();
  state.addTodayRewardGetFrequency('share', 'presentMoney');
  // A launch on the same day must keep the count, so that the 0 further down is due to midnight
  // alone.
  launchOver(texts());
  expect(state.getTodayRewardGetFrequency('share', 'presentMoney')).toBe(1);
  // Only twenty minutes have passed, but the UTC day is another one.
  vi.setSystemTime(Date.UTC(2030, 0, 6, 0, 10));
  launchOver(texts());
  expect(state.getTodayRewardGetFrequency('share', 'presentMoney')).toBe(0);
});

describe('the household', () => {
  test('rises within what the levels allow', () => {
    expect(judgeUpgrade.getLastData()).toEqual({ hero: 1, house: 1, wifenum: 0 });
    // The label says that one more level allows a promotion. One step higher it takes two, and
    // with seven levels won it says that a promotion is possible right now.
    expect(judgeUpgrade.getTipsLabel()).toEqual({ tipsString: '还有1关可以晋升' });
    state.setCurrentHeroID(1);
    expect(judgeUpgrade.getTipsLabel()).toEqual({ tipsString: '还有2关可以晋升' });
    state.setLastLevel(8);
    expect(judgeUpgrade.getLastData()).toEqual({ hero: 4, house: 3, wifenum: 1 });
    expect(judgeUpgrade.getTipsLabel()).toEqual({ tipsString: '现在就可以晋升' });
    // The hero may climb to the step that the levels allow, here 4. Once he stands there,
    // addCurrentHeroID refuses.
    while (judgeUpgrade.canUpGradeHero()) expect(state.addCurrentHeroID(judgeUpgrade.getLastData().hero)).toBe(true);
    expect([state.getCurrentHeroID(), state.addCurrentHeroID(4)]).toEqual([4, false]);
    expect(judgeUpgrade.shouldTipsUpGradeHouse()).toBe(true);
    // The hint about the house is given once for what can be built; after this call it counts as
    // told.
    judgeUpgrade.tippedLastUpGradeHouse();
    expect(judgeUpgrade.shouldTipsUpGradeHouse()).toBe(false);
  });

  // Here won counts the levels won, hero and house are the steps reached, and recruits is the
  // number of companions. The labels speak of a promotion three levels away, a recruit one level
  // away, and a recruit who can be had right now.
  test.each([
    { what: 'a house that he could build is not still to come', won: 7, hero: 4, house: 2, tells: '还有3关可以晋升' },
    {
      what: 'a place is no use to whoever has more companions',
      won: 12,
      hero: 5,
      house: 5,
      recruits: 6,
      tells: '还有3关可以晋升',
    },
    {
      what: 'it opens when there are more places than companions',
      won: 49,
      hero: 10,
      house: 10,
      recruits: 4,
      tells: '还有1关可以招贤',
    },
    {
      what: 'what no level of the chapter opens is not promised',
      won: levelCountOf(1),
      hero: 23,
      house: 23,
      tells: '现在就可以招贤',
    },
  ])('is told what comes next: $what', ({ won, hero, house = 4, recruits = 0, tells }) => {
    const IDArray = Array.from({ length: recruits }, (_, index) => index + 1);
    // The store holds the level that may be played next, hence one more than were won.
    launchOver({
      lastLevel2: `${won + 1}`,
      currentHeroIDKey: `${hero}`,
      currentHouseIDKey: `${house}`,
      wifeInfoKey: JSON.stringify({ count: recruits, IDArray }),
    });
    expect(judgeUpgrade.getTipsLabel().tipsString).toBe(tells);
  });

  // The hero's ladder goes from 0 to 24 and that of the house from 1 to 23, so 25 comes down to 24
  // and 23. The same text serves as the highest level, which must stay above 0.
  test.each([
    ['0', 0, 1],
    ['-3', 0, 1],
    ['25', 24, 23],
  ])('never stands on a step that its ladder lacks: %s', (step, hero, house) => {
    launchOver({ currentHeroIDKey: step, currentHouseIDKey: step, lastLevel2: step });
    expect([state.getCurrentHeroID(), state.getCurrentHouseID(), state.getLastLevel() > 0]).toEqual([
      hero,
      house,
      true,
    ]);
  });

  test('keeps what only another version has, and does not show it', () => {
    const info = (count: number, ...IDArray: number[]) => JSON.stringify({ count, currentID: IDArray[0], IDArray });
    const kept = {
      currentHeroIDKey: '25',
      currentHouseIDKey: '24',
      wifeInfoKey: info(2, 57, 3),
      easterEggWifeInfoKey: info(3, 58),
      wonLevels: '[1,999]',
      lastLevelArrayOf20Range: '[1,2,999]',
    };
    launchOver(kept);
    // A launch must not write its own limits back: the texts stay as they were, and only the
    // getters leave out what this version doesn't know.
    expect(texts()).toMatchObject(kept);
    expect([state.getWifeInfo().IDArray, state.getEasterEggWifeInfo().IDArray]).toEqual([[3], []]);
    state.setWifeInfo(3, 5);
    state.setEasterEggWifeInfo(28);
    state.winLevel(2);
    // Winning level 2 appends it to the won ones and unlocks level 3, which is sorted in before
    // the unknown 999.
    expect(texts()).toMatchObject({ wonLevels: '[1,999,2]', lastLevelArrayOf20Range: '[1,2,3,999]' });
    // The two texts are joined so that one pattern can check both: the unknown companions 57 and
    // 58 keep their places before the new ones.
    expect(texts().wifeInfoKey + texts().easterEggWifeInfoKey).toMatch(/\[57,3,5\].*\[58,28\]/);
  });

  test('grows by one companion at a time, to twenty', () => {
    // The last round offers a twenty-first companion, who is not taken in. The first argument is a
    // count of its own, which stays 3 however many ids are listed.
    for (let id = 1; id <= 21; id++) state.setWifeInfo(3, id);
    expect(state.getWifeInfo()).toMatchObject({ count: 3, currentID: 20 });
    expect(state.getWifeInfo().IDArray).toHaveLength(20);
    state.changeLastWifeInfo(12);
    expect(state.getWifeInfo().IDArray.slice(-1)[0]).toBe(12);
    state.setEasterEggWifeInfo(28);
    expect(state.getEasterEggWifeInfo()).toEqual({ count: 4, currentID: 28, IDArray: [28] });
  });
});

test('gifts of money that an earlier build began are kept up', () => {
  // The older record has one number for the space between gifts and no index. It must come out
  // with a list, [30], and an index to go on from.
  launchOver({ lastLevel2: '70', presentMoney: '{"status":1,"initiateSmallLevel":6,"spaceNextSmallLevel":30}' });
  expect(state.getPresentMoney()).toMatchObject({ status: 1, quantityReceivedIndex: 2, spaceNextSmallLevel_1: [30] });
  // Giving back the record just read changes nothing, so the answer is false.
  expect(state.setPresentMoney(state.getPresentMoney()!)).toBe(false);
  state.addPresentMoneyQuantityReceivedIndex();
  expect(state.getPresentMoneyQuantityReceivedIndex()).toBe(3);
});

describe('a damaged store', () => {
  /** Asks for everything and changes everything, as a game does. */
  function play() {
    // The questions are picked by the beginning of their names, so a new getter is asked without a
    // change here; one that needs arguments has to be provided for. They are called apart from
    // their object and therefore can't rely on this. All answers are gathered before anything is
    // changed below.
    const answers = Object.entries(state)
      .filter(([name]) => /^(get(?!.*Item)|is|did|should|has)/.test(name))
      .map(([name, ask]) => [
        name,
        (ask as (...what: unknown[]) => unknown)(...(/^getToday.*Freq/.test(name) ? ['share', 'presentMoney'] : [])),
      ]);
    state.addPropTipsCard(1);
    state.addRecordLevelStateForPlay(1);
    state.addAdVideoShowFrequencyForUnlockNewLevelOrder(3);
    state.setOpenGIdKey('group');
    state.setWifeInfo(5, 3);
    state.setEasterEggWifeInfo(20);
    state.addTodayRewardGetFrequency('share', 'presentMoney');
    // The number picks the method of that chapter, and the first chapter's has no number in its
    // name.
    for (const chapter of [1, 2, 13, 104] as const) {
      state[named('addLastLevelOf20Range', chapter)](1);
      state[named('setTipsExistCount', chapter)](0);
    }
    return answers;
  }

  const played = () => {
    launchOver();
    state.setLastLevel(30);
    state.setLastLevel6(4);
    play();
    return texts();
  };
  /** The second chapter stands for all that follow it. */
  const laterChapter = /^(lastLevel|currentLevel|allLevelTips).*([3-9]|\d\d)$/;
  // A name such as lastLevel13 is dropped by giving an empty list, while lastLevel2 stays.
  const keys = Object.entries(GameConfig.Key).flatMap(([name, key]) => (laterChapter.test(name) ? [] : key));

  test.each(['', 'x', 'null', 'true', '"text"', '{}', '[]', '[null]', '-7', '{"IDArray":5,"adVideo":1,"city":2}'])(
    'starts with %j under any key, and keeps all the others',
    garbage => {
      const sound = played();
      for (const key of keys) {
        // One record is damaged at a time, so that a change in another one can be blamed on it.
        launchOver({ ...sound, [key]: garbage });
        // The damaged record may be repaired in any way and is blanked on both sides; the others
        // must match to the letter.
        expect({ ...texts(), [key]: '' }).toEqual({ ...sound, [key]: '' });
        expect(play().filter(([, answer]) => Number.isNaN(answer))).toEqual([]);
        // After play() has changed everything, no failed calculation may have been written down as
        // text.
        expect(JSON.stringify(texts())).not.toMatch(/NaN|undefined/);
      }
    },
  );

  test('gives back what can be read of a record, and the way to the highest level', () => {
    // The unreadable list is rebuilt from the highest level, 4. The record of companions lacks its
    // count and its current one, which follow from the ids: 2 of them, the last being 5.
    launchOver({ lastLevel2: '4', lastLevelArrayOf20Range: 'x', wifeInfoKey: '{"IDArray":[3,5]}' });
    expect(state.getLastLevelArrayOf20Range()).toEqual([1, 2, 3, 4]);
    expect(state.getWifeInfo()).toEqual({ count: 2, currentID: 5, IDArray: [3, 5] });
    // The record is longer than the getter's first unknown index needs: 299 is the last of the 300
    // entries and 300 lies beyond them. A launch brings the list to one entry for each level.
    launchOver({ allLevelTipsOpenState: JSON.stringify(Array(300).fill([1, 0])) });
    expect([state.getTipsExistCount(299), state.getTipsExistCount(300)]).toEqual([1, 0]);
    expect(JSON.parse(texts().allLevelTipsOpenState)).toHaveLength(levelCountOf(1));
  });

  test('counts nothing below nothing, and plays no level beyond the end of a chapter', () => {
    // The recorded day is today's, so that no new day clears the rewards: the 0 below must come
    // from mending the -5.
    launchOver({
      lastLevel2: '999',
      currentLevel2: '999',
      lastLevel2_104: 'x',
      lastLevelArrayOf20Range: '[0,1,2,999]',
      adVideoShowFrequencyForUnlockNewLevelOrder: '{"3":-5}',
      todayRewardData: '{"share":{"presentMoney":{"todayFrequency":-5}}}',
      recordDayFrom19700101: `${today()}`,
    });
    const count = levelCountOf(1);
    // The highest level may be one past the last, which means that all are won, but the current
    // one must exist. The unreadable text of chapter 104 gives 3, where a new player has 0.
    expect([state.getLastLevel(), state.getCurrentLevel(), state.getLastLevel104()]).toEqual([count + 1, count, 3]);
    expect(state.getAdVideoShowFrequencyForUnlockNewLevelOrder(3)).toBe(0);
    expect(state.getTodayRewardGetFrequency('share', 'presentMoney')).toBe(0);
  });

  test('comforts those who lost their progress and their companions', () => {
    launchOver({ lastLevel2: 'x', wifeInfoKey: 'x' });
    // A level that can't be read gives 5, and five companions come with it. When only the
    // companions are unreadable and the player is new, the list stays empty.
    expect([state.getLastLevel(), state.getWifeInfo().IDArray]).toEqual([5, [7, 8, 9, 10, 11]]);
    launchOver({ wifeInfoKey: 'x' });
    expect(state.getWifeInfo().IDArray).toEqual([]);
    state.setLastLevel(25);
    backUpProgress();
    deliverArrivals();
    launchOver({ lastLevel2: 'x', wifeInfoKey: 'x' });
    // The level now comes from the backup, 25 instead of 5, while the companions are replaced as
    // before.
    expect([state.getLastLevel(), state.getWifeInfo().IDArray]).toEqual([25, [7, 8, 9, 10, 11]]);
  });

  test.each(['21', '2.5', '999'])('counts no companions that no level allows: %s', number => {
    // The count is out of bounds or not whole, so the number of ids counts instead, which is 1.
    launchOver({ wifeInfoKey: `{"count":${number},"IDArray":[3]}` });
    state.setLastLevel(15);
    expect([state.getWifeInfo().count, judgeUpgrade.canUpGradeWife()]).toEqual([1, true]);
  });
});

describe('the backup', () => {
  const FILE = 'ttfile://user/Storage/LocalStorage_BAK.json';
  // A backup is finished only when the answer to its writing has been delivered.
  const backUp = () => {
    backUpProgress();
    deliverArrivals();
  };

  test('brings the progress back into a cleared store, with its levels unlocked', () => {
    for (const level of [1, 24]) state.winLevel(level);
    state.setLastLevel104(2);
    state.setLastLevel103(4);
    backUp();
    store.clear();
    // Backing up the cleared store must not overwrite the higher levels in the file.
    backUp();
    launchOver();
    // Winning level 24 made 25 the highest. The second chapter was not played and stays at 0.
    expect([state.getLastLevel(), state.getLastLevel104(), state.getLastLevel2()]).toEqual([25, 2, 0]);
    expect([state.getLastLevelArrayOf20Range().includes(25), state.getWonLevels()]).toEqual([true, [1, 24]]);
    // The next version may have one more.
    expect(state.getLastLevelArrayOf20Range103()).toEqual([1, 2, 3, 4]);
  });

  test('takes nothing in that cannot be read, and goes on after a file of which no more was heard', () => {
    vi.useFakeTimers();
    const silent = vi.fn();
    // This write gives no answer, so the backup begun here remains under way.
    useHost(quietHost({ files: { ...quietFiles(), write: silent } }));
    // No launch follows, so the backup meets the damaged texts as they are: x and -3 go into the
    // file as 0, and 7 stays.
    keepIn(memoryStore({ lastLevel2: 'x', wonLevels: '[2]', lastLevel2_2: '-3', lastLevel2_3: '7' }));
    backUp();
    const [[, file]] = silent.mock.calls;
    expect(JSON.parse(file)).toMatchObject({ lastLevel2: '0', lastLevel2_2: '0', lastLevel2_3: '7' });

    const files = quietFiles();
    useHost(quietHost({ files }));
    // The first write still counts as under way, so nothing is written until 20 seconds have
    // passed.
    backUp();
    expect(files.exists(FILE)).toBe(false);
    vi.advanceTimersByTime(20_000);
    backUp();
    expect(files.exists(FILE)).toBe(true);
  });

  test.each([
    ['cleared and played on', { lastLevel2: '3', lastLevelArrayOf20Range: '[1,2,3]' }],
    ['damaged', { lastLevel2: 'x', lastLevelArrayOf20Range: '[1,2,3]' }],
    ['damaged otherwise', { lastLevel2: '-25' }],
  ])('costs nothing that it held when the store is %s', (_, left) => {
    state.setLastLevel(25);
    backUp();
    const others = { ...texts(), lastLevelArrayOf20Range: '' };
    // Each remainder is tried alone, as in a cleared store, and laid over records that are
    // otherwise intact.
    for (const found of [left, { ...others, ...left }]) {
      keepIn(memoryStore(found));
      // This backup runs before the launch and sees only the low or broken level; the file must
      // keep its 25.
      backUp();
      launchOver(found);
      expect(state.getLastLevel()).toBe(25);
      expect(state.getLastLevelArrayOf20Range()).toHaveLength(25);
    }
  });

  test('leaves in its file what only a newer version knows', () => {
    // No chapter 55 is known here, yet its entries must survive when the file is written anew.
    const files = quietFiles({ [FILE]: '{"lastLevel2_55":"9","wonLevels_55":"[1,8]"}' });
    useHost(quietHost({ files }));
    state.setLastLevel(25);
    backUp();
    expect(JSON.parse(files.read(FILE)!)).toMatchObject({
      lastLevel2: '25',
      lastLevel2_55: '9',
      wonLevels_55: '[1,8]',
    });
  });

  test('lowers nothing, and knows nothing but highest levels', () => {
    // One entry for each case: lower than the store, higher, unreadable, of an unknown chapter,
    // and no level at all. Only the 7 of the third chapter may come in.
    const backup = { lastLevel2: '9', lastLevel2_3: '7', lastLevel2_4: 'x', lastLevel2_55: '1', propTipsCards2: '99' };
    useHost(quietHost({ files: quietFiles({ [FILE]: JSON.stringify(backup) }) }));
    launchOver({ lastLevel2: '12', lastLevelArrayOf20Range: '[1,2,41]' });
    expect([state.getLastLevel(), state.getLastLevel3(), state.getLastLevel4()]).toEqual([12, 7, 0]);
    expect(state.getWonLevels3()).toEqual([1, 2, 3, 4, 5, 6]);
    expect(state.getLastLevelArrayOf20Range()).toEqual([1, 2, 41]);
    expect([state.getPropTipsCard(), store.getItem('lastLevel2_55')]).toEqual([0, null]);
  });
});
