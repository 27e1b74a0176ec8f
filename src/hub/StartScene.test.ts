import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type Chapter, chapters, currentStartLevelOrder, levelCountOf } from '../core/chapters.ts';
import { LevelOrders } from '../core/LevelOrder.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { ProductConfig } from '../core/ProductConfig.ts';
import { Button } from '../engine/button.ts';
import { events } from '../engine/events.ts';
import { Label } from '../engine/label.ts';
import { picturesIn } from '../engine/pictures.ts';
import { comingScene, type Maker, nodeAt, openScene, prefabs, sceneName, scenes } from '../engine/scenes.ts';
import type { Shelf } from '../engine/shelf.ts';
import { meanwhile } from '../engine/testing/meanwhile.ts';
import { play, tap, wait } from '../engine/testing/play.ts';
import { atHand, pass, until } from '../engine/testing/waiting.ts';
import { addressOf, textures } from '../engine/textures.ts';
import type { Answers } from '../host/host.ts';
import { Platform } from '../utils/Platform.ts';
import { chapterOf, progressBefore } from './entry.ts';
import levelCards from './LevelSelectSceneV2.svg';
import { arrive, reachOlder, visit } from './testing/visit.ts';

const { Instance: online, Status, Event } = OnlineConfig;

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => {
  ProductConfig.SubPackage = {};
});

const lastLevels = (levels: Partial<Record<Chapter, number>>) =>
  Object.fromEntries(
    Object.entries(levels).map(([chapter, level]) => [`lastLevel2${chapter === '1' ? '' : `_${chapter}`}`, `${level}`]),
  );

test.each([
  ['LevelOrder10', 10],
  ['LevelOrder7b', 7],
  ['LevelOrder', 1],
  ['', 1],
  ['LevelOrderX', 1],
  ['Level10', 1],
  ['LevelOrder50', 1],
])('"%s" leads to chapter %i', (data, chapter) => expect(chapterOf(data)).toBe(chapter));

test.each([
  { what: 'the first chapter is open', tapped: 'button', reached: {}, chapter: 1 },
  { what: 'a chapter waits for the one before it', tapped: 'button3(LevelOrder2)', reached: { 1: levelCountOf(1) } },
  {
    what: 'and opens when that is won',
    tapped: 'button3(LevelOrder2)',
    reached: { 1: levelCountOf(1) + 1 },
    chapter: 2,
  },
  {
    what: 'a chapter without levels is passed over',
    tapped: 'btnLevelOrder14',
    reached: { 12: levelCountOf(12) + 1 },
    chapter: 14,
  },
  { what: 'a tap on what can be dragged is a tap', tapped: 'btnLevelOrder23', reached: { 23: 1 }, chapter: 23 },
  { what: 'what is open stays open', tapped: 'button(LevelOrder8)', reached: { 8: 3 }, chapter: 8 },
  {
    what: 'where only videos open chapters, winning does not',
    tapped: 'button3(LevelOrder2)',
    reached: { 1: levelCountOf(1) + 1 },
    tuned: { adVideoToUnlockLevelOrder: true },
  },
])('$what', async ({ tapped, reached, tuned, chapter }) => {
  await visit('StartScene', { kept: lastLevels(reached), tuned });
  if (tapped.startsWith('btn')) await reachOlder(tapped);
  await play(tap(tapped));
  if (chapter) await arrive(undefined, 'StartScene');
  else await until(() => nodeAt('NewLevelOrderLocker'));
  expect(currentStartLevelOrder).toBe(chapter ?? 1);
});

const follower = (hasFollowed: boolean, asked: string[]) => ({
  systemInfo: () => ({ appName: 'Douyin' }) as never,
  checkFollowState: (answers: Answers<{ hasFollowed: boolean }>) => answers.success?.({ errMsg: '', hasFollowed }),
  openAccountPage: () => asked.push('account'),
  dialog: ({ content }: { content: string }, answers?: Answers<{ confirm: boolean }>) => {
    asked.push(content);
    answers?.success?.({ errMsg: '', confirm: true });
  },
});
test('whoever is quicker than what logs him in is logged in with the next press, and only once', async () => {
  const login = vi.spyOn(Platform, 'loginDeveloperService');
  const press = async () => {
    await visit('StartScene');
    await play(tap('button'));
    await arrive(undefined, 'StartScene');
    return login.mock.calls.length;
  };
  expect(await press()).toBe(0);
  vi.spyOn(Platform, 'isImplemented').mockReturnValue(true);
  expect([await press(), await press()]).toEqual([1, 1]);
});

test('some chapters are for followers, whatever else they have won', async () => {
  const asked: string[] = [];
  const tuned = { followDouyinToUnlockLevelOrder6: true };
  await visit('StartScene', { tuned, host: follower(false, asked) });
  await play(tap('button(LevelOrder6)'));
  expect([sceneName(), currentStartLevelOrder, ...asked]).toEqual(['StartScene', 1, '关注抖音号即可开始', 'account']);
  await visit('StartScene', { tuned, host: follower(true, asked) });
  await play(tap('button(LevelOrder6)'));
  await arrive('LevelSelectSceneV2');
  expect(currentStartLevelOrder).toBe(6);
});

test('a chapter that is shortened while the hub is open tells where it ends, and opens the next one', async () => {
  await visit('StartScene', { kept: lastLevels({ 1: 50 }) });
  const shown = () => [nodeAt('whereTo')!.get(Label)!.text, nodeAt('button3(LevelOrder2)/lock')!.active];
  expect(shown()).toEqual(['继续 第50关', true]);
  online.levelCount = 30;
  events.emit(Event.Update);
  expect(shown()).toEqual(['继续 第30关', false]);
  expect(progressBefore(2)).toBe('「普通模式」已通过 30/30 关');
  await play(tap('button3'));
  await arrive(LevelOrders.LevelOrder.getLevelClassFileByLevel(30));
});

test('the cards of the levels are at hand before the player asks for them', async () => {
  const ask = vi.spyOn(textures, 'ask');
  await visit('StartScene');
  const cards = picturesIn(levelCards).map(addressOf);
  await until(() => cards.every(card => ask.mock.calls.some(([address]) => address === card)));
  expect(sceneName()).toBe('StartScene');
});

test('the level behind the large button comes before all that the hub can wait for', async () => {
  await atHand('StartSceneGrowSystem', 'StartAnimation');
  // As when the game opens.
  vi.spyOn(prefabs, 'at').mockReturnValue(undefined);
  let levels = vi.spyOn(scenes, 'ask');
  const panels = vi.spyOn(prefabs, 'ask');
  await visit('StartScene', { kept: lastLevels({ 1: 50 }) });
  const isAskedFor = (level: number) => {
    const name = LevelOrders.LevelOrder.getLevelClassFileByLevel(level);
    return levels.mock.calls.some(([asked]) => asked === name);
  };
  await until(() => isAskedFor(50));
  expect(panels.mock.calls.map(([path]) => path)).not.toContain('HubGifts');

  // Who comes back to the hub has won something meanwhile, and finds the bar above the next level at hand as well.
  vi.restoreAllMocks();
  levels = vi.spyOn(scenes, 'ask');
  const around = vi.spyOn(prefabs, 'ask');
  await visit('StartScene', { kept: lastLevels({ 1: 51 }) });
  await until(() => isAskedFor(51) && around.mock.calls.some(([path]) => path === 'levels/LevelTopBar'));
});

test('however late the rest of the hub comes, the next level is asked for after it, and again after all else', async () => {
  const { ask } = prefabs;
  let come: (() => void) | undefined;
  vi.spyOn(prefabs, 'at').mockReturnValue(undefined);
  vi.spyOn(prefabs, 'ask').mockImplementation((path, answer) => {
    if (path === 'levels/LevelTipsCards') come = () => ask.call(prefabs, path, answer);
    else ask.call(prefabs, path, answer);
  });
  await visit('StartScene', { kept: lastLevels({ 1: 50 }) });
  await until(() => come);
  await play(wait(4));
  const levels = vi.spyOn(scenes, 'ask');
  come!();
  const next = LevelOrders.LevelOrder.getLevelClassFileByLevel(50);
  await until(() => levels.mock.calls.filter(([name]) => name === next).length === 2);
});

test('whoever has won the last level plays it again', async () => {
  await visit('StartScene', { kept: lastLevels({ 1: levelCountOf(1) + 1 }) });
  await play(tap('button3'));
  await arrive(LevelOrders.LevelOrder.getLevelClassFileByLevel(levelCountOf(1)));
});

const fail = () => {
  throw new Error('lost');
};
test.each([
  { what: 'fetched', lose: async () => fail() },
  { what: 'put together', lose: async () => fail },
])('after a level that could not be $what the button is not dead', async ({ lose }) => {
  const { fetch } = scenes;
  meanwhile(scenes, { fetch: name => (name === 'StartScene' ? fetch(name) : lose()) });
  const notices = await visit('StartScene', { kept: lastLevels({ 1: 9 }) });
  for (const times of [1, 2]) {
    await play(tap('button3'));
    await until(() => notices.length === times);
  }
});

test.each<[string, Shelf<Maker>, late: RegExp]>([
  ['button3', scenes, /^Level/],
  ['top50_video', prefabs, /TopVideoLayer$/],
])('whoever waits for what "%s" opens hears that it takes longer', async (button, shelf, late) => {
  const { fetch } = shelf;
  meanwhile(shelf, { fetch: name => (late.test(name) ? new Promise(() => {}) : fetch(name)) });
  const notices = await visit('StartScene', { kept: lastLevels({ 1: 33 }) });
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  await play(tap(button));
  await pass(2.9);
  expect(notices).toEqual([]);
  await pass(0.2);
  expect(notices).toEqual(['网络有点慢，再等一下']);
});

test('no panel that is late covers the keys that the player looks at by then', async () => {
  await visit('StartScene');
  await until(() => nodeAt('LevelTipsCards') && nodeAt('house'));
  let come = () => {};
  const coming = new Promise<void>(resolve => (come = resolve));
  const { fetch } = prefabs;
  meanwhile(prefabs, {
    fetch: async name => {
      if (name === 'growSystemList') await coming;
      return fetch(name);
    },
  });
  await play(tap('house'), tap('showButton-forStartScene'));
  come();
  await until(() => prefabs.at('growSystemList'));
  expect([nodeAt('LevelTipsCards/container')!.active, nodeAt('growSystemList')]).toEqual([true, undefined]);
});

test('a chapter can still be entered when something else was wanted since, and could not be had', async () => {
  await visit('StartScene');
  const slowly = vi.spyOn(scenes, 'ask').mockImplementation(() => {});
  await play(tap('button'));
  slowly.mockRestore();
  const comeBack = meanwhile(scenes, { fetch: async () => fail() });
  openScene('LevelOrderSelectSceneV2');
  await until(() => !comingScene());
  comeBack();
  await play(wait(0.5), tap('button'));
  await arrive('LevelSelectSceneV2');
});

test('while a screen is on its way, a refused tap changes nothing, and an accepted one goes first', async () => {
  let loaded = () => {};
  ProductConfig.SubPackage = { levels: 'levels' };
  const loadPackage = (_: string, { success }: Answers) => {
    loaded = () => success!({ errMsg: '' });
  };
  await visit('StartScene', { kept: lastLevels({ 6: 2, 7: 1 }), host: { loadPackage } });
  await play(tap('button(LevelOrder6)'), tap('button(LevelOrder6)'), tap('button(LevelOrder8)'));
  expect([sceneName(), currentStartLevelOrder]).toEqual(['StartScene', 6]);
  loaded();
  await arrive('LevelSelectSceneV2');
  expect(currentStartLevelOrder).toBe(6);
});

test.each([
  { what: 'by default', shown: [12, 23] },
  { what: 'while the app looks at the game', tuned: { status: Status.InReview }, shown: [] },
  { what: 'once they were found', kept: [24, 27], shown: [12, 23, 24] },
  {
    what: 'when they are switched on',
    tuned: { levelOrderActiveControl: { levelOrder27: { activeState: 1 }, levelOrder31: { activeState: 1 } } },
    shown: [12, 23, 27, 31],
  },
])('these chapters are shown $what: $shown', async ({ tuned, kept = [], shown }) => {
  const found = Object.fromEntries(kept.map(chapter => [`StartScene.btnLevelOrder${chapter}Active`, '1']));
  await visit('StartScene', { tuned, kept: found });
  const some = [12, 23, 24, 25, 27, 28, 31] as const;
  expect(some.filter(chapter => nodeAt(`btnLevelOrder${chapter}`)!.active)).toEqual(shown);
  expect(nodeAt('older')!.active).toBe(online.status === Status.OnMarket);
  // What was released once stays released.
  Object.assign(online, { status: Status.OnMarket, levelOrderActiveControl: { levelOrder25: {} } });
  events.emit(Event.Update);
  online.levelOrderActiveControl = { levelOrder25: { useEasterEggOperation: 1 } };
  events.emit(Event.Update);
  expect(nodeAt('btnLevelOrder25')!.active).toBe(true);
});

test.each<{ where: string; place: Parameters<typeof tap>[0] }>([
  { where: 'at the very foot of the window', place: [0, -700] },
  { where: 'in the sky', place: [0, 600] },
  { where: 'on the house', place: 'growSystem/interface/house' },
  { where: 'on another chapter', place: 'button(LevelOrder9)' },
])('a tap $where closes the older chapters, and does nothing else', async ({ place }) => {
  await visit('StartScene');
  await until(() => nodeAt('growSystem'));
  await play(tap('button(LevelOrderMoreOld)'), wait(0.6));
  expect(nodeAt('subButtons')!.alive).toBe(true);
  await play(tap(place), wait(0.6));
  expect([nodeAt('subButtons')!.alive, nodeAt('growSystemList'), nodeAt('NewLevelOrderLocker')]).toEqual([
    false,
    undefined,
    undefined,
  ]);
});

test('every chapter has a button, but for those whose films are ranked', async () => {
  await visit('StartScene');
  const ways = nodeAt('levelOrderButtons')!
    .getAllBelow(Button)
    .filter(({ text }) => text.startsWith('LevelOrder'));
  const others = [...ProductConfig.LevelOrderTypeForVideoTop50, 13];
  expect(ways.map(({ text }) => chapterOf(text)).sort((a, b) => a - b)).toEqual(
    chapters.filter(chapter => !others.includes(chapter)),
  );
});
