/*
 * Plays taps on the bar above a level and checks where they lead: away, to a new start, to a skip,
 * a film, a key or a tip. `begin` opens the level under a quiet host that a test can alter, and
 * returns the level and its bar. Several tests hold a video or a friend's answer back and leave
 * the level meanwhile, to see that the reward still arrives, goes to the right chapter and comes
 * once.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import '../../utils/AnalyticsQuenby.ts';
import { enterChapter } from '../../core/chapters.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { LevelOrders } from '../../core/LevelOrder.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { arrive } from '../../engine/arrivals.ts';
import { Label } from '../../engine/label.ts';
import { node } from '../../engine/plan.ts';
import { nodeAt, openScene, sceneName, scenes } from '../../engine/scenes.ts';
import { keepIn, memoryStore } from '../../engine/store.ts';
import { play, tap, wait } from '../../engine/testing/play.ts';
import { sees } from '../../engine/testing/waiting.ts';
import { type Host, useHost } from '../../host/host.ts';
import { lateVideo, quietAdKit, quietHost } from '../../host/quiet.ts';
import { texts } from '../../levels/LevelSorrel17/LevelSorrel17_30.scene.ts';
import { VideoRecorderManager } from '../../utils/VideoRecorderManager.ts';
import { openWithPanels } from '../testing/openWithPanels.ts';
import { LevelTopBar } from './LevelTopBar.ts';

const { Instance: memory } = GameConfig;
const { Instance: online, Status } = OnlineConfig;
const toast = vi.fn();
/**
 * Undefined as long as no notice was shown since the last clearing.
 */
const lastToast = () => toast.mock.lastCall?.[0];
const read = (path: string) => nodeAt(path)!.get(Label)!.text;

async function begin(host: Partial<Host> = {}) {
  useHost(quietHost({ toast, ...host }));
  const level = await openWithPanels('LevelSorrel17_30');
  return { level, bar: nodeAt('LevelTopBar')!.get(LevelTopBar)! };
}

beforeEach(() => {
  keepIn(memoryStore());
  enterChapter(1);
  toast.mockClear();
  // These settings outlive a test, unlike the store, so the ones that tests change are put back
  // here.
  Object.assign(online, { status: Status.OnMarket, encourageShare: false });
  // An empty scene gives the way out a place to lead to. It also replaces the one that throws in a
  // test below.
  scenes.put('LevelSelectSceneV2', () => node('LevelSelectSceneV2')({}));
});

test('the level hears nothing of what is tapped above it', async () => {
  const { level } = await begin();
  const heard = vi.fn();
  // All four kinds are listened for, as a panel that kept the start of a touch but let its end
  // through would still disturb the level.
  for (const kind of ['touchstart', 'touchmove', 'touchend', 'touchcancel']) level.node.on(kind, heard);
  memory.addPropTipsCard(1);
  // Goes through the bar, the panel with the keys and the tips in turn. The tap at y -500 falls on
  // the shade and closes the keys, and the later use of a key closes them too and spends the only
  // one.
  await play(
    tap('levelOrderTitle'),
    tap('showButton-forLevelScene'),
    wait(0.3),
    tap('tipsCardText'),
    tap([0, -500]),
    wait(0.3),
    tap('showButton-forLevelScene'),
    wait(0.3),
    tap('useTipsCardButton'),
    wait(2.2),
    tap('LevelTips/background/close'),
    wait(0.3),
  );
  expect([nodeAt('LevelTips')!.active, nodeAt('LevelTipsCards/container')!.active]).toEqual([false, false]);
  expect(memory.getPropTipsCard()).toBe(0);
  expect(heard).not.toHaveBeenCalled();
  // The same point is tapped with nothing above the level, which shows that the listeners do work.
  await play(tap([0, -500]));
  expect(heard).toHaveBeenCalled();
  expect(level.loseTime).toBe(0);
});

test('it tells where the player is, and leads away or back to the beginning', async () => {
  const { level } = await begin();
  expect([read('levelOrderTitle'), read('levelIndexRichText')]).toEqual(['普通模式', '第1关']);
  await play(tap('replay'));
  // The scene keeps its name, so only the destroyed node tells that the level was really begun
  // anew.
  expect([level.node.destroyed, sceneName()]).toEqual([true, 'LevelSorrel17_30']);
  await sees('back');
  await play(tap('back'));
  expect(sceneName()).toBe('LevelSelectSceneV2');
});

test('it leads to the hub where the choice of levels can not be had', async () => {
  await begin({ freshStart: answer => arrive(() => answer()) });
  scenes.put('StartScene', () => node('StartScene')({}));
  // Stands for a scene that can not be fetched, so that the way back has to fall back on the hub.
  scenes.put('LevelSelectSceneV2', () => {
    throw new Error('There is no network');
  });
  await play(tap('back'), wait(0.1));
  expect(sceneName()).toBe('StartScene');
});

test('it leads back to the chapters of films from one of theirs', async () => {
  scenes.put('LevelOrderSelectSceneV2', () => node('LevelOrderSelectSceneV2')({}));
  enterChapter(100);
  useHost(quietHost());
  // `begin` opens a fixed level of another chapter, so the first level of this one is opened
  // directly.
  await openWithPanels(LevelOrders.LevelOrder100.getLevelClassFileByLevel(1)!);
  await play(tap('back'));
  expect(sceneName()).toBe('LevelOrderSelectSceneV2');
});

test.each([
  ['watched', 1, undefined],
  ['left early', 0, '未观看完视频\n不能跳过'],
] as const)('a video that is %s wins the level %i times', async (video, wins, notice) => {
  const { level } = await begin({ adKit: quietAdKit(video) });
  await play(tap('skip'), wait(0.1));
  expect([level.winTime, lastToast()]).toEqual([wins, notice]);
});

test('a level is skipped also when it was left before the video came, and no other chapter hears of it', async () => {
  const { adKit, come } = lateVideo();
  memory.setLastLevelArrayOf20Range([1]);
  await begin({ adKit });
  // The level is left and the chapter changed before the video comes. The skip still has to count
  // where it was asked for: the first chapter moves on to level 2 and the second stays at 0.
  await play(tap('skip'), tap('back'), wait(0.3));
  enterChapter(2);
  come();
  await play(wait(0.1));
  expect([memory.getLastLevel(), memory.getLastLevel2(), lastToast()]).toEqual([2, 0, '第1关已跳过']);
  expect(memory.getLastLevelArrayOf20Range()).toEqual([1, 2]);
});

test.each(['lose', 'win'] as const)('a video that skips a level is worth a key after a %s', async end => {
  const { adKit, come } = lateVideo();
  const { level } = await begin({ adKit });
  level.hasMoreOpportunitiesPlay = false;
  await play(tap('skip'));
  level[end]();
  // After a win the level is left as well, after a loss it stays. In both cases the skip comes too
  // late to be of use, so the video is worth a key.
  if (end === 'win') openScene('LevelSelectSceneV2');
  come();
  await play(wait(0.1));
  expect([memory.getPropTipsCard(), lastToast()]).toEqual([1, '恭喜获得1把钥匙']);
});

test('who skips a level that he has won before gets a key for the video', async () => {
  await begin();
  // The first round wins the level by skipping it and gives no key. In the second it is won
  // already, so the same video brings the number to 1.
  for (const keys of [0, 1]) {
    await openWithPanels('LevelSorrel17_30');
    await play(tap('skip'), wait(0.1));
    expect(memory.getPropTipsCard()).toBe(keys);
  }
});

test('a level that was skipped is not praised for its solution', async () => {
  keepIn(memoryStore({ currentHeroIDKey: '1' }));
  await begin();
  await play(tap('skip'), wait(0.1));
  await sees('LevelPlayedResult/container');
  expect(read('LevelPlayedResult/container/background/text')).toBe('先跳过这一关，答案以后再来找');
});

test('a level is filmed from its begin until it is left', async () => {
  await begin();
  await play(wait(0.1));
  expect([VideoRecorderManager.isOnRunning(), nodeAt('filming')!.active]).toEqual([true, true]);
  // The first tap stops the film that began by itself; the second starts it again, so that the
  // check at the end shows that leaving stops it.
  await play(tap('recorder'), wait(0.1));
  expect([VideoRecorderManager.isOnRunning(), nodeAt('filming')!.active]).toEqual([false, false]);
  await play(tap('recorder'), wait(0.1));
  openScene('LevelSelectSceneV2');
  await play(wait(0.1));
  expect(VideoRecorderManager.isOnRunning()).toBe(false);
});

test('a key for a video is offered in the levels that the network names', async () => {
  online.leveltopbarButtonShow.addTipsCardInGame = [1];
  await begin();
  await sees('addTipsCardButton2');
  await play(tap('addTipsCardButton2'), wait(0.1));
  // The counter follows the new key by itself, without the level being opened again.
  expect([memory.getPropTipsCard(), read('showButton-forLevelScene/porpTipsCardCount')]).toEqual([1, '1']);
  // Emptied by hand, because this list is not among the settings put back before each test.
  online.leveltopbarButtonShow.addTipsCardInGame = [];
});

// The first app gets the whole picture, the other a band of 640 by 512, which is 5 to 4, from y
// 514 to 1026.
test.each([
  ['bytedance', { x: 0, y: 0, width: 640, height: 1136 }],
  ['wechat', { x: 0, y: 514, width: 640, height: 512 }],
] as const)('friends are shown what their app has room for: %s', async (kind, part) => {
  const snapshot = vi.fn(() => 'picture');
  await begin({ kind, snapshot });
  await play(tap('shareButton'), wait(0.1));
  expect(snapshot).toHaveBeenCalledWith(part);
});

test('where the help of friends counts, they bring a tip', async () => {
  await begin();
  await play(tap('shareButton'), wait(0.1));
  expect(lastToast()).toBe('已发出求助');

  toast.mockClear();
  // This host reports success together with a cancel, which must count as not shared: no notice
  // follows.
  useHost(quietHost({ toast, share: (_, answers) => answers.success?.({ errMsg: '', cancel: true }) }));
  await play(tap('shareButton'), wait(0.1));
  expect(toast).not.toHaveBeenCalled();
  useHost(quietHost({ toast }));

  online.encourageShare = true;
  // The tip does not come with the share itself. After one second the player is still told to
  // wait, and a little over a second later the friend is there and the tips open.
  await play(tap('shareButton'), wait(1));
  expect([lastToast(), nodeAt('LevelTips')!.active]).toEqual(['分享成功，耐心等待群友接受邀请', false]);
  await play(wait(1.2));
  expect([lastToast(), nodeAt('LevelTips')!.active]).toEqual(['恭喜，成功邀请一名好友', true]);
});

test('whoever goes on before the friends are there gets a key for each at once', async () => {
  online.encourageShare = true;
  await begin();
  // Two requests are left open, one from the bar and one from the panel with the keys. Leaving the
  // level settles both at once, hence 2 keys.
  await play(tap('shareButton'), wait(0.1), tap('showButton-forLevelScene'), wait(0.5));
  await play(tap('getTipsCardByShareButton'), wait(0.5));
  expect([memory.getPropTipsCard(), lastToast()]).toEqual([0, '分享成功，耐心等待群友接受邀请']);
  openScene('LevelSelectSceneV2');
  await play(wait(0.1));
  expect(memory.getPropTipsCard()).toBe(2);
  // A friend asked for in the panel takes less than 7 seconds, 3 + 4 * random, so after 10 a timer
  // still running would have paid a second time.
  await play(wait(10));
  expect(memory.getPropTipsCard()).toBe(2);
});

test('beginners are told the tips for a moment, and press nothing that lies behind', async () => {
  const { level, bar } = await begin();
  bar.showTipsButtonBubbleGuideUserUesing();
  await play(wait(2));
  // The second call has to start the time afresh. The bubble is still there 3.9 seconds after the
  // first call and gone 3 seconds after the second.
  bar.showTipsButtonBubbleGuideUserUesing();
  await play(tap('skip'), wait(1.9));
  expect([bar.tipsButtonBubble.active, bar.tips.text]).toEqual([true, texts.tips.join('\n')]);
  // The bubble covers the skip button and has to keep the tap; otherwise the level would have been
  // won.
  expect(level.winTime).toBe(0);
  await play(wait(1.1));
  expect(bar.tipsButtonBubble.active).toBe(false);
});
