import { beforeEach, expect, test, vi } from 'vitest';
import { enterChapter } from '../core/chapters.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { levelAt } from '../core/levelAt.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { nodeAt, prefabs } from '../engine/scenes.ts';
import { keepIn, memoryStore, store } from '../engine/store.ts';
import { type Move, play, tap, wait } from '../engine/testing/play.ts';
import { sees, until } from '../engine/testing/waiting.ts';
import { stepBack } from '../engine/wayOut.ts';
import { useHost } from '../host/host.ts';
import { lateVideo, quietHost } from '../host/quiet.ts';
import { openLevel } from './testing/openLevel.ts';
import { settled } from './testing/settled.ts';

const { Instance: memory } = GameConfig;
const { Instance: online, Status } = OnlineConfig;

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  useHost(quietHost());
  enterChapter(1);
  online.status = Status.OnMarket;
});

const planned = () => Number(store.getItem('FlyGiftNextShow'));

test('a gift flies by every few levels, also when its own was passed over', async () => {
  keepIn(memoryStore({ lastLevel2: '10' }));
  await openLevel('LevelSorrel17_30');
  expect([14, 15, 16, 17]).toContain(planned());
  store.setItem('FlyGiftNextShow', '2');
  // The third level
  await openLevel('LevelSorrel17_38');
  await sees('FlyGift');
  expect([7, 8, 9, 10]).toContain(planned());
  await until(() => nodeAt('FlyGift')!.x > -400);
  await play(wait(2), tap('FlyGift'), wait(0.2));
  expect([memory.getPropTipsCard(), nodeAt('FlyGift')]).toEqual([1, undefined]);
});

test('it does not fly by behind a present, but in the next level', async () => {
  keepIn(memoryStore({ lastLevel2: '5', FlyGiftNextShow: '5' }));
  const level = await openLevel(levelAt(5)!);
  await sees('StartGift');
  await play(wait(0.5));
  expect(nodeAt('FlyGift')).toBeUndefined();
  level.win();
  await openLevel(levelAt(6)!);
  await play(wait(0.5), tap('accept'), wait(0.5));
  await openLevel(levelAt(6)!);
  await sees('FlyGift');
});

const back: Move = function* () {
  stepBack();
  yield;
};

test.each([
  ['takes it', tap('accept')],
  ['goes back', back],
])('whoever comes so far for the first time gets a present, which waits until it is taken: %s', async (_, accept) => {
  keepIn(memoryStore({ lastLevel2: '5' }));
  await openLevel('LevelPell5_102');
  await sees('StartGift');
  await openLevel('LevelPell5_102');
  await sees('StartGift');
  await play(wait(0.5), accept, accept, wait(0.5));
  expect([memory.getPropTipsCard(), nodeAt('StartGift')]).toEqual([1, undefined]);
  await openLevel('LevelPell5_102');
  await sees('LevelTopBar');
  expect(nodeAt('StartGift')).toBeUndefined();
});

test('what comes late disturbs no result', async () => {
  keepIn(memoryStore({ ...settled, lastLevel2: '1' }));
  online.startGift8VideoAD.levelsShow = [1];
  const late = ['common/StartGift8/StartGift8', 'levels/LevelPlayedResultLabel'];
  const coming: (() => void)[] = [];
  const ask = prefabs.ask.bind(prefabs);
  const slowly = vi.spyOn(prefabs, 'ask').mockImplementation((path, answer) => {
    if (late.includes(path)) coming.push(() => ask(path, answer));
    else ask(path, answer);
  });
  await openLevel('LevelSorrel17_30');
  await play(tap('pig'), tap('baby'));
  await sees('LevelPlayedResult');
  slowly.mockRestore();
  for (const come of coming) come();
  await until(() => late.every(path => prefabs.at(path)));
  await play(wait(0.1));
  expect([nodeAt('StartGift8'), nodeAt('LevelPlayedResultLabel')]).toEqual([undefined, undefined]);
});

test('a chest opens to quick fingers, and gives its keys once', async () => {
  keepIn(memoryStore());
  Object.assign(online.startGift3VideoAD, { status: true, levelsShow: [1], rewardTipsCard: 3 });
  await openLevel('LevelSorrel17_30');
  await sees('StartGift3');
  await play(wait(0.5), ...Array.from({ length: 3 }, () => tap('open')), wait(4));
  expect(nodeAt('receiverLayer')!.active).toBe(false);
  while (!nodeAt('receiverLayer')!.active) await play(tap('open'));
  await play(wait(0.6), tap('okNode'), tap('okNode'), wait(0.5));
  expect([memory.getPropTipsCard(), nodeAt('StartGift3')]).toEqual([3, undefined]);
  await openLevel('LevelSorrel17_30');
  await sees('LevelTopBar');
  expect(nodeAt('StartGift3')).toBeUndefined();
});

test('a present is given as well when it was closed before its video came', async () => {
  const { adKit, come } = lateVideo();
  useHost(quietHost({ adKit }));
  keepIn(memoryStore());
  online.startGift8VideoAD.levelsShow = [1];
  await openLevel('LevelSorrel17_30');
  await sees('StartGift8');
  await play(wait(2), tap('StartGift8/paper/ok'), tap('StartGift8/paper/close'), wait(0.5));
  come();
  await play(wait(0.1));
  expect([nodeAt('StartGift8'), memory.getPropTipsCard()]).toEqual([undefined, 1]);
});
