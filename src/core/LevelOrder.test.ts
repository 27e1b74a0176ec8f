/*
 * Checks which level plays at which number, and when an order from the network may replace the one
 * that comes with the game. Most tests use the last chapter, whose three levels make a whole order
 * easy to write down. They store a map with `setMap` or directly, then read the places back
 * through `playing`. The orders are shared by all tests, so each test starts with an empty store
 * and a `begin` that drops what was made before.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Node } from '../engine/node.ts';
import { openScene, scenes } from '../engine/scenes.ts';
import { keepIn, memoryStore, store } from '../engine/store.ts';
import { levelNames } from './builtInOrders.ts';
import { chapters, enterChapter, levelCountOf, named } from './chapters.ts';
import { GameConfig } from './GameConfig.ts';
import { LevelOrders } from './LevelOrder.ts';
import { LevelOrderManager } from './LevelOrderManager.ts';
import { OnlineConfig } from './OnlineConfig.ts';

const { LevelOrder: first, LevelOrder104: last } = LevelOrders;
const ownOrder = { 1: 'LevelSorrel5_244', 2: 'LevelSorrel5_245', 3: 'LevelSorrel5_246' };
const otherOrder = { 1: 'LevelSorrel5_246', 2: 'LevelSorrel5_244', 3: 'LevelSorrel5_245' };
/**
 * Asks for one number more than the chapter has levels, so that the end of the order shows as
 * `undefined`.
 */
const playing = () => [1, 2, 3, 4].map(level => last.getLevelClassFileByLevel(level));

beforeEach(() => {
  for (const how of ['log', 'info', 'warn', 'error'] as const) vi.spyOn(console, how).mockImplementation(() => {});
  keepIn(memoryStore());
  last.begin();
  enterChapter(1);
});

// A bare 12 after `Pell7_20` becomes `Pell7_12`, while `_10` and `2_8` bring their own prefix and
// begin a new family.
test('a number alone belongs to the family of the name before it', () =>
  expect(levelNames(' Pell7_20 12\n _vex1_15 19 _10 24 2_8 ')).toEqual([
    'LevelPell7_20',
    'LevelPell7_12',
    'Level_vex1_15',
    'Level_vex1_19',
    'Level_10',
    'Level_24',
    'Level2_8',
  ]));

test('every chapter comes with as many different levels as it counts', () => {
  for (const order of Object.values(LevelOrders)) order.begin();
  expect(console.error).not.toHaveBeenCalled();
  expect([1, '2', 0].map(level => first.getLevelClassFileByLevel(level))).toEqual([
    'LevelSorrel17_30',
    'LevelSorrel17_31',
    undefined,
  ]);
  for (const chapter of chapters) {
    const order = LevelOrders[named('LevelOrder', chapter)];
    const levels = Array.from({ length: levelCountOf(chapter) }, (_, index) => index + 1);
    const names = levels.map(level => order.getLevelClassFileByLevel(level)!);
    // The search by name returns the first number that fits, so a level listed twice would break
    // this round trip.
    expect(names.map(name => order.getLevelByLevelClassFile(name))).toEqual(levels);
    expect(order.getLevelClassFileByLevel(levels.length + 1)).toBeUndefined();
  }
  expect(first.getLevelByLevelClassFile('LevelSorrel5_244')).toBe(-1);
});

test('a new order plays at once, unless the player has seen the old one; then at the next launch', () => {
  last.setMap(otherOrder);
  expect(playing()).toEqual([...Object.values(otherOrder), undefined]);
  // From here on `setMap` still writes to the store but no longer marks the made order as
  // outdated; only `begin` lets the stored one in.
  last.disableSetMapRealTime();
  last.setMap(ownOrder);
  expect(playing()).toEqual([...Object.values(otherOrder), undefined]);
  last.begin();
  expect(playing()).toEqual([...Object.values(ownOrder), undefined]);
});

test('an order that is withdrawn gives way to that of the game', () => {
  last.setMap(otherOrder);
  expect(playing()[0]).toBe(otherOrder[1]);
  last.withdrawMap();
  expect([store.getItem('LevelOrderMap104'), ...playing()]).toEqual([null, ...Object.values(ownOrder), undefined]);
});

test('a new order waits while a level is on its way or open, whichever way led there', () => {
  const open = (scene: string) => openScene(scene, () => {});
  const own = [...Object.values(ownOrder), undefined];
  open(ownOrder[1]);
  // No order has been made yet at this point. `setMap` makes the old one before it writes,
  // otherwise the first reading would already find the new one in the store.
  last.setMap(otherOrder);
  expect(playing()).toEqual(own);
  // Each pass reads the order before it opens its scene, so the last reading inside the loop still
  // has the second level open. Once `Elsewhere` is opened, no level holds the old order back.
  for (const scene of [ownOrder[1], ownOrder[2], 'Elsewhere']) {
    scenes.put(scene, () => new Node());
    expect(playing()).toEqual(own);
    open(scene);
  }
  expect(playing()).toEqual([...Object.values(otherOrder), undefined]);
});

test.each([[null], ['text'], [[]], [{ 1: 'LevelSorrel5_246', 3: 'LevelSorrel5_244' }]])('%j is no order', map => {
  last.setMap(map);
  expect([store.getItem('LevelOrderMap104'), ...playing()]).toEqual([null, ...Object.values(ownOrder), undefined]);
  // The same value now comes from the store, past the check in `setMap`. Even `null` becomes the
  // text `null` there, so it is parsed and turned down like the others.
  keepIn(memoryStore({ LevelOrderMap104: JSON.stringify(map) }));
  last.begin();
  expect(playing()).toEqual([...Object.values(ownOrder), undefined]);
});

// The order leaves out only `LevelSorrel5_245`, which therefore fills the second place, where the
// first level would have played again.
test('a level that is named twice plays once, so that each place has a next one', () => {
  last.setMap({ 1: 'LevelSorrel5_246', 2: 'LevelSorrel5_246', 3: 'LevelSorrel5_244' });
  expect(playing()).toEqual(['LevelSorrel5_246', 'LevelSorrel5_245', 'LevelSorrel5_244', undefined]);
});

// The map is accepted because its first three numbers merely have to be there. Places 2 and 3 take
// the two levels left out, place 4 keeps its existing level, and for place 5 nothing is left.
// `toString` is a name that plain objects inherit, so a careless lookup would find it.
test('levels that do not exist are replaced by those that the order leaves out', () => {
  last.setMap({ 1: 'LevelSorrel5_246', 2: 'toString', 3: 7, 4: 'LevelPell7_24', 5: 'Bogus' });
  expect(playing()).toEqual(['LevelSorrel5_246', 'LevelSorrel5_244', 'LevelSorrel5_245', 'LevelPell7_24']);
  expect(last.getLevelClassFileByLevel(5)).toBeUndefined();
});

test('the current chapter answers for itself, and the network only shortens it', () => {
  enterChapter(2);
  LevelOrderManager.setCurrentGameLastLevel(7);
  expect([GameConfig.Instance.getLastLevel2(), GameConfig.Instance.getLastLevel()]).toEqual([7, 1]);
  const count = levelCountOf(2);
  expect([LevelOrderManager.getCurrentLevelOrderTitle(), LevelOrderManager.getCurrentGameLevelCount()]).toEqual([
    '老司机',
    count,
  ]);
  // Pairs of the count from the network and the count that is played: one above the chapter's own
  // is cut down to it, and a later, higher one lifts the 30 again.
  for (const [online, played] of [
    [count + 7, count],
    [30, 30],
    [count, count],
  ]) {
    OnlineConfig.Instance.levelCount2 = online;
    LevelOrderManager.updateGameLevelCount();
    expect(LevelOrderManager.getCurrentGameLevelCount()).toBe(played);
  }
  enterChapter(20);
  expect(LevelOrderManager.getCurrentGameLastLevel()).toBe(0);
});
