/*
 * Drives `fetchOnlineConfig` with a fake network and a fake clock, and looks at what the shared
 * configuration becomes. The stubbed `fetch` answers nothing by itself: a request waits in `asked`
 * under its address until a test replies to it or lets it fail. `launch()` forgets the open
 * requests, puts a fresh store in place and asks anew, while the configuration objects are the
 * same ones throughout. Timers move only through `pass()`, so pauses between tries can be measured
 * exactly.
 */
import { readFileSync } from 'node:fs';
import { setImmediate as tick } from 'node:timers/promises';
import { beforeEach, expect, test, vi } from 'vitest';
import { levelCountOf } from '../core/chapters.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { judgeUpgrade } from '../core/judgeUpgrade.ts';
import { LevelOrders } from '../core/LevelOrder.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { deliverArrivals } from '../engine/arrivals.ts';
import { events } from '../engine/events.ts';
import { keepIn, memoryStore, store } from '../engine/store.ts';
import { pass } from '../engine/testing/waiting.ts';
import { EventOnline } from '../engine/tryAgain.ts';
import { AdUtils } from './AdUtils.ts';
import { fetchOnlineConfig } from './onlineFiles.ts';

const { Instance: online, Status } = OnlineConfig;
const folder = './releases/game_1/quenby-and-g1-42/control/';
const city = './api/ip_region';
const control = './control/config.json';
const main = `${folder}config.json`;
const sixth = `${folder}config_6.json`;
const marks = `${folder}level_config.json`;

/** Who waits for an answer, by address. */
let asked: Record<string, (reply: unknown) => void> = {};

async function reply(url: string, body: unknown, status = 200) {
  // A string goes out as it is, so that a test can send broken JSON; anything else is encoded, and
  // `null` arrives as the JSON value null.
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  // Throws if nobody has asked for this address, so a reply also proves that the request was made.
  asked[url]({ status, text: async () => text });
  delete asked[url];
  // The promises behind the answer have to settle first; only then is there an arrival to deliver.
  await tick();
  deliverArrivals();
}

function launch(texts = {}) {
  asked = {};
  keepIn(memoryStore(texts));
  fetchOnlineConfig();
}

/**
 * Things are told apart by identity: two equal primitives would both be filtered out at once and
 * make the orders too short. Five replies give 120 orders.
 */
const everyOrder = <Thing>(things: Thing[]): Thing[][] =>
  things.length < 2
    ? [things]
    : things.flatMap(first => everyOrder(things.filter(thing => thing !== first)).map(rest => [first, ...rest]));

beforeEach(() => {
  // Only these two are faked. `setImmediate` stays real, so `reply()` can wait for promises
  // without moving the clock.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  vi.stubGlobal('fetch', (url: string) => new Promise(answer => (asked[url] = answer)));
  for (const how of ['log', 'info', 'warn', 'error'] as const) vi.spyOn(console, how).mockImplementation(() => {});
});

const onMarket = {
  reviewVersion: '9.9.9',
  levelCount: 300,
  startGift3VideoAD: { status: 1 },
  leveltopbarButtonShow: { tipsAfterLose: 4, addTipsCardInGame: [8] },
  adOptimize: { strategy: 6 },
};
const switchedOn = { Function: { HugeProfits: { Status: 1, ShieldZone: { City: ['上海'] } } } };
const replies: [url: string, body: unknown][] = [
  [main, onMarket],
  [sixth, { levelCount6: 9, leveltopbarButtonShow6: { tipsAfterLose: 1, addTipsCardInGame: [2] } }],
  [control, switchedOn],
  [city, { d: { city: '杭州' } }],
  [marks, { 9: 'G', 10: 'G', 4: 'F', 12: 'AD', all: 'AD' }],
];

test('the files lead to the same state in whichever order they come', async () => {
  const states = new Set<string>();
  for (const order of everyOrder(replies)) {
    launch();
    for (const [url, body] of order) await reply(url, body);
    states.add(JSON.stringify([online, GameConfig.Instance.nameData, GameConfig.Instance.getIpLocal()]));
  }
  expect(states.size).toBe(1);
  // Both chapter files speak about the top bar. Chapter 6 keeps its own cards, [2], but takes the
  // 4 of the main file for `tipsAfterLose` instead of its own 1. Of the marks only level 12 shows
  // up as a gift level, because "all" is no level.
  expect(online).toMatchObject({
    status: Status.OnMarket,
    levelCount: 300,
    levelCount6: 9,
    levelStrategyShowAfterLose: 6,
    startGift3VideoAD: { status: true, rewardTipsCard: 1, levelsShow: [12] },
    leveltopbarButtonShow: { tipsAfterLose: 4, addTipsCardInGame: [8] },
    leveltopbarButtonShow6: { tipsAfterLose: 4, addTipsCardInGame: [2] },
  });
});

test.each([
  ['the build is in review', { main: { ...onMarket, reviewVersion: '1.0.2' } }],
  ['the switch is off', { control: {} }],
  ['the city is shielded', { city: '上海' }],
])('values that ask much of the player wait while %s', async (_, other) => {
  const given = { main: onMarket, control: switchedOn, city: '杭州', ...other };
  launch({ ipLocal: JSON.stringify({ city: given.city }) });
  // The city is already in the store, so its lookup is not among these fourteen requests.
  expect(Object.keys(asked)).toHaveLength(14);
  await reply(main, given.main);
  await reply(control, given.control);
  expect(online.startGift3VideoAD.status).toBe(false);
  expect(online.leveltopbarButtonShow).toMatchObject({ tipsAfterLose: 4, addTipsCardInGame: [] });
  // No player loses that often, so the number amounts to never. The plain 4 of `tipsAfterLose`
  // above applies even while the rest waits.
  expect(online.levelStrategyShowAfterLose).toBe(Number.MAX_SAFE_INTEGER);
});

test.each([
  'no JSON',
  'null',
  '7',
  '[]',
  '{"levelCount":"many","autoShareVideoLevels":7,"leveltopbarButtonShow":{"tipsAfterLose":"x","__proto__":{"a":1}}}',
  '{"levelCount":-3,"adOptimize":[],"levelOrderActiveControl":5,"levelExchangeInStartSceneV2":{"wifesPassword":9}}',
])('what has the wrong form changes nothing: %s', async text => {
  launch();
  const state = () => JSON.stringify([online, GameConfig.Instance.nameData]);
  const before = state();
  for (const url of Object.keys(asked)) await reply(url, text);
  expect(state()).toBe(before);
  // `JSON.parse` makes `__proto__` an ordinary key. A careless deep merge would write through it
  // into the prototype of all objects, and then even an empty object would have an `a`.
  expect(({} as { a?: number }).a).toBeUndefined();
});

test('a value of the optimisation wins over its own key, and only given codes are replaced', async () => {
  launch();
  // The empty `tips` list counts as given and beats [3]. `adOptimize` says nothing about wins, so
  // [4] stays. Among the codes null leaves the one in its place alone, and the number 777777
  // becomes text.
  await reply(main, {
    levelTipsUseAddTipsCardAD: [3],
    levelWinUseAddTipsCardAD: [4],
    adOptimize: { tips: [], gift: [5] },
    levelExchangeInStartSceneV2: { wifesPassword: ['', 777777, null, '888888'] },
  });
  expect(online).toMatchObject({
    levelTipsUseAddTipsCardAD: [],
    levelWinUseAddTipsCardAD: [4],
    startGift8VideoAD: { levelsShow: [5] },
    levelExchangeInStartSceneV2: { wifesPassword: ['312931', '777777', '139042', '888888'] },
  });
});

test.each([
  ['1.0.2', Status.InReview],
  ['1.0.3', Status.OnMarket],
  [1.1, Status.OnMarket],
  [0, Status.InReview],
])('while version %j is under review, the status is %i', async (reviewVersion, status) => {
  launch();
  await reply(main, { reviewVersion });
  expect(online.status).toBe(status);
});

test('an order of levels that was published and withdrawn is forgotten', async () => {
  const url = `${folder}level_order_6.json`;
  const order = Array.from({ length: levelCountOf(6) }, (_, index) => [index + 1, `LevelPell7_${index + 1}`]);
  launch();
  await reply(url, Object.fromEntries(order));
  expect(store.getItem('LevelOrderMap6')).toContain('LevelPell7_2');
  // Asked again without `launch()`, which would bring an empty store. An unreadable reply is
  // parsed to undefined and leaves the order alone; only an explicit null withdraws it.
  fetchOnlineConfig();
  await reply(url, 'lost');
  expect(store.getItem('LevelOrderMap6')).toContain('LevelPell7_2');
  fetchOnlineConfig();
  await reply(url, null);
  expect(store.getItem('LevelOrderMap6')).toBeNull();
});

test.each([0, -3, 2.5, '7'])('a gift of %j keys is one of a single key', async rewardTipsCard => {
  launch();
  await reply(main, { startGift3VideoAD: { rewardTipsCard } });
  expect(online.startGift3VideoAD.rewardTipsCard).toBe(1);
});

test('a file that never came is asked for ever more seldom, and at once when the network is back', async () => {
  launch();
  const lose = async () => {
    // An answer without a status whose text fails stands for a lost connection, the one case in
    // which a file is asked for again.
    asked[main]({ text: () => Promise.reject(new Error('lost')) });
    delete asked[main];
    await tick();
    deliverArrivals();
  };
  for (const pause of [3, 6, 12]) {
    await lose();
    await pass(pause - 0.1);
    // The address is wrapped in an array because the dots in it would otherwise be read as a path
    // of nested properties.
    expect(asked).not.toHaveProperty([main]);
    await pass(0.1);
    expect(asked).toHaveProperty([main]);
  }
  await lose();
  // The next pause would have been longer than 12 seconds. The event asks at once instead, and the
  // pauses start over: after one more loss 3 seconds are enough.
  events.emit(EventOnline);
  await lose();
  await pass(3);
  await reply(main, onMarket);
  expect(online.status).toBe(Status.OnMarket);

  // A 404 is an answer. It ends the asking, even when the network comes back.
  await reply(sixth, 'gone', 404);
  events.emit(EventOnline);
  await pass(60);
  expect(asked).not.toHaveProperty([main]);
  expect(asked).not.toHaveProperty([sixth]);
});

test('the city is looked up five times, a second apart', async () => {
  launch();
  for (let tries = 1; tries <= 5; tries++) {
    expect(asked).toHaveProperty([city]);
    // Odd tries get a good answer without a city, even ones an error. Both use up one of the five.
    await reply(city, tries % 2 ? '{"d":{}}' : 'nobody', tries % 2 ? 200 : 500);
    await pass(1);
  }
  expect(asked).not.toHaveProperty([city]);
});

test.each([
  [{ delay: 2, interval: 90 }, 2],
  [{ delay: 2, interval: 0.001 }, 3],
  [{ delay: 2 }, 1],
  [{ delay: 0, interval: 0 }, 0],
  [{ delay: 1e9, interval: 1 }, 0],
])('interstitials with %j come %i times in two minutes and a bit', async (anyPlaceInterstitialAD, times) => {
  const show = vi.spyOn(AdUtils, 'showInterstitialAnyPlace').mockImplementation(() => {});
  launch();
  await reply(main, { reviewVersion: '9.9.9', anyPlaceInterstitialAD });
  // In 130 seconds a delay of 2 and an interval of 90 give shows at 2 and 92. An interval of 0.001
  // is raised to 60, which gives 2, 62 and 122. A delay of 0, or one too long for a timer, gives
  // none.
  await pass(130);
  expect(show).toHaveBeenCalledTimes(times);
});

test('the files that come with the game open all of it, and ask nothing of the player', async () => {
  const heard = vi.fn();
  events.on('OnlineConfigEventUpdate', heard);
  launch();
  const files = Object.keys(asked).filter(url => url !== city);
  for (const url of files) await reply(url, readFileSync(`server/public/${url}`, 'utf8'));
  await reply(city, { d: { city: '本地' } });
  // One update for each of the fourteen files and one for the city.
  expect(heard).toHaveBeenCalledTimes(15);
  events.off('OnlineConfigEventUpdate', heard);
  expect(console.error).not.toHaveBeenCalled();
  expect(console.warn).not.toHaveBeenCalled();

  expect(online).toMatchObject({
    status: Status.OnMarket,
    levelOrderActiveControl: { levelOrder27: { activeState: 1 }, levelOrder31: { activeState: 1 } },
    startGift3VideoAD: { status: false, levelsShow: [] },
    anyPlaceInterstitialAD: { delay: Number.MAX_VALUE },
  });
  GameConfig.Instance.setLastLevel(levelCountOf(1) + 1);
  expect(judgeUpgrade.getLastData()).toEqual({ hero: 24, house: 23, wifenum: 20 });
  expect(LevelOrders.LevelOrder.getLevelClassFileByLevel(1)).toBe('LevelSorrel17_30');
});
