/*
 * Plays the dialog of a locked chapter with videos that are watched, left early, late or not to be
 * had, and checks what they open. Most tests visit the hub, call open to tap a chapter and wait
 * for the dialog, and use read for its labels. The current chapter and the memory of GameConfig
 * are shared state, so tests look at these as well as at the scene. Whatever must come late is
 * held back by hand: videos by lateVideo, dialogs and levels by a replaced ask or fetch.
 */
import { expect, test, vi } from 'vitest';
import { chapters, currentStartLevelOrder, levelCountOf } from '../core/chapters.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { LevelOrders } from '../core/LevelOrder.ts';
import { Label } from '../engine/label.ts';
import { nodeAt, prefabs, sceneName, scenes } from '../engine/scenes.ts';
import { meanwhile } from '../engine/testing/meanwhile.ts';
import { play, tap, wait } from '../engine/testing/play.ts';
import { until } from '../engine/testing/waiting.ts';
import { stepBack } from '../engine/wayOut.ts';
import type { Host } from '../host/host.ts';
import { lateVideo } from '../host/quiet.ts';
import { theLevel } from '../level/played.ts';
import { progressBefore } from './entry.ts';
import { arrive, visit } from './testing/visit.ts';

const { Instance: memory } = GameConfig;
/**
 * Looked up anew at each call, as the dialog comes and goes; undefined while there is none.
 */
const locker = () => nodeAt('NewLevelOrderLocker');
const read = (name: string) => nodeAt(`NewLevelOrderLocker/background/${name}`)!.get(Label)!.text;

async function open(button = 'button(LevelOrder6)') {
  await play(tap(button));
  // The dialog is not there right after the tap, so it is awaited before anything in it is
  // touched.
  await until(locker);
  await play(wait(0.3));
}

test('a video opens the chapter, and the player finds its first levels open', async () => {
  await visit('StartScene');
  await open();
  // Chapter 6 is measured by the one before it, hence the title and level count of chapter 5. One
  // video is asked for and none has been watched: 0/1.
  expect([read('chapterTitle'), read('describe'), read('before'), read('adVideoFrequency')]).toEqual([
    '「老顽童」',
    '通关上一模式后\n自动解锁',
    `「智多星」已通过 0/${levelCountOf(5)} 关`,
    '（ 看1次广告解锁: 0/1）',
  ]);
  await play(tap('btn_OK'));
  await arrive('LevelSelectSceneV2');
  expect(currentStartLevelOrder).toBe(6);
  // No second video is needed here: opening the chapter has unlocked the first level of this
  // range.
  await play(tap('range_1'), wait(0.1));
  expect(nodeAt('level_18')!.alive).toBe(true);
});

test.each([
  { what: 'hides on the hub', kept: { lastLevel2_29: '0' }, said: '「灰大郎太疯狂」还藏在首页，找找看' },
  {
    what: 'was found',
    kept: { lastLevel2_29: '4', 'StartScene.btnLevelOrder29Active': '1' },
    said: `「灰大郎太疯狂」已通过 3/${levelCountOf(29)} 关`,
  },
] as { what: string; kept: Record<string, string>; said: string }[])(
  'a locked chapter names the one before it, also when that $what',
  async ({ kept, said }) => {
    await visit('StartScene', { kept });
    // Asked directly, without a dialog. Chapter 29 comes before 30, and its last level of 4 means
    // that 3 are passed.
    expect(progressBefore(30)).toBe(said);
  },
);

test('of two locked chapters that were tapped, the dialog is about the last one', async () => {
  await visit('StartScene');
  const { ask } = prefabs;
  const onTheWay: (() => void)[] = [];
  // Holds each question back instead of asking it, so that both dialogs are still on their way
  // after the second tap.
  const slowly = vi.spyOn(prefabs, 'ask').mockImplementation((...question) => {
    onTheWay.push(() => ask.apply(prefabs, question));
  });
  await play(tap('button(LevelOrder6)'), wait(0.5), tap('button(LevelOrder8)'), wait(0.5));
  slowly.mockRestore();
  // Both come now, in the order of the taps, and the one for chapter 8 has to remain.
  for (const come of onTheWay) come();
  await until(locker);
  expect(read('chapterTitle')).toBe('「秋名山」');
});

test('videos that are left or not to be had open nothing', async () => {
  for (const [video, said] of [
    ['left early', '未观看完视频，无法解锁'],
    ['none ready', '暂无广告'],
  ] as const) {
    const notices = await visit('StartScene', { video });
    await open();
    await play(tap('btn_OK'), wait(0.1));
    // The player stays on the hub in chapter 1, and a single notice tells why.
    expect([sceneName(), currentStartLevelOrder, ...notices]).toEqual(['StartScene', 1, said]);
    // Only a video that was watched to its end moves the count.
    expect(read('adVideoFrequency')).toContain('0/1');
  }
});

test.each([
  { goesOn: false, chapter: 6, said: [] },
  { goesOn: true, chapter: 1, said: ['已解锁老顽童'] },
])('a video that comes when the dialog is closed opens the chapter: $said', async ({ goesOn, chapter, said }) => {
  const { adKit, come } = lateVideo();
  const notices = await visit('StartScene', { host: { adKit } });
  await open();
  // The two seconds let the cross appear, which has scale 0 at first. Whoever goes on then enters
  // chapter 1 before the video is over.
  await play(tap('btn_OK'), wait(2), tap('close'), wait(0.5), ...(goesOn ? [tap('button')] : []));
  if (goesOn) await arrive('LevelSelectSceneV2');
  come();
  await arrive('LevelSelectSceneV2');
  // Chapter 6 is unlocked either way. Who is still on the hub is led into it without a notice; who
  // has gone on stays in chapter 1 and is told.
  expect([memory.getLastLevel6(), currentStartLevelOrder, notices]).toEqual([1, chapter, said]);
});

test('where it takes several videos, those that were watched count the next time', async () => {
  const notices = await visit('StartScene', { tuned: { adVideoFrequencyLimitToUnlockLevelOrder: 2 } });
  await open();
  await play(tap('btn_OK'), wait(0.1));
  // Of two videos one is watched, which leaves 2 - 1 = 1.
  expect(notices).toEqual(['再看 1 次视频广告\n即可解锁']);
  // Too early for the cross, so the dialog must still be there afterwards; two seconds later the
  // same tap closes it.
  await play(tap('close'), wait(0.3));
  expect(locker()).toBeDefined();
  await play(wait(2), tap('close'), wait(0.3));
  expect(locker()).toBeUndefined();
  await open();
  // The count is kept outside the dialog, so a new one begins at 1/2 and one more video is enough.
  expect(read('adVideoFrequency')).toContain('1/2');
  await play(tap('btn_OK'));
  await arrive('LevelSelectSceneV2');
});

// The tap lands 500 above the middle, on the shade: the card is 620 high and reaches up only 310.
test.each([
  ['a tap beside it', () => play(tap([0, 500]))],
  ['a step back', stepBack],
])('%s closes the dialog before its cross is there', async (_, leave) => {
  await visit('StartScene');
  await open();
  await leave();
  await play(wait(0.3));
  expect(locker()).toBeUndefined();
});

test('a chapter that takes no video opens by itself', async () => {
  await visit('StartScene', { tuned: { adVideoFrequencyLimitToUnlockLevelOrder: 0 } });
  // With a limit of 0 the dialog unlocks the chapter as soon as it is told which one it is about,
  // and closes itself.
  await play(tap('button(LevelOrder6)'));
  await arrive('LevelSelectSceneV2');
  expect([currentStartLevelOrder, locker()]).toEqual([6, undefined]);
});

/** A level of chapter 104 is on its way while the player looks into chapter 100. Gives what lets it come, or loses it. */
async function chooseSlowly(level: string, host?: Partial<Host>) {
  await visit('LevelOrderSelectSceneV2', { kept: { lastLevel2_100: '1', lastLevel2_104: '1' }, host });
  const { fetch } = scenes;
  // Does nothing until a fetch has begun; from then on it lets that fetch go ahead, or fails it if
  // given a fault.
  let settle = (_fault?: Error) => {};
  const hurry = meanwhile(scenes, {
    async fetch(name) {
      await new Promise<void>((come, lose) => {
        settle = fault => (fault ? lose(fault) : come());
      });
      return fetch(name);
    },
  });
  // Taps a level of chapter 104 and goes back to the groups while its scene is still held up.
  await play(tap('levelOrderItem_1'), wait(0.4), tap(level), wait(0.4), tap('backBtn-smartAuto'), wait(0.4));
  await play(tap('levelOrderItem_2'), wait(0.4));
  expect(currentStartLevelOrder).toBe(100);
  // Ends the delay for later fetches; the one under way still waits for settle.
  hurry();
  return settle;
}

test('a level that comes slowly belongs to its own chapter, whatever was looked at meanwhile', async () => {
  const come = await chooseSlowly('level_2');
  come();
  await arrive(undefined, 'LevelOrderSelectSceneV2');
  theLevel().win();
  // The win counts for 104, the chapter in which the level was tapped, and chapter 100 gets
  // nothing.
  expect([currentStartLevelOrder, memory.getWonLevels104(), memory.getWonLevels100()]).toEqual([104, [2], []]);
});

test('a level that can not be had comes with a fresh start, in its own chapter, too', async () => {
  const begin = vi.fn();
  // Answers a moment later, as a host would, and hands over begin to see what it is called with.
  const lose = await chooseSlowly('level_1', { freshStart: answer => queueMicrotask(() => answer(begin)) });
  lose(new Error('replaced'));
  await until(() => begin.mock.calls.length);
  // The fresh start is given the level's scene together with chapter 104, though 100 was looked at
  // last.
  expect(begin).toHaveBeenCalledWith(`${LevelOrders.LevelOrder104.getLevelClassFileByLevel(1)} 104`);
});

test('chapters whose films are ranked open on their own screen, with all their levels', async () => {
  const before = chapters[chapters.indexOf(100) - 1];
  await visit('StartScene', { kept: { [`lastLevel2_${before}`]: `${levelCountOf(before) + 1}` } });
  await play(tap('videoChapters'));
  await arrive('LevelOrderSelectSceneV2');
  // The chapter before this one is won.
  await play(tap('levelOrderItem_2'), wait(0.4));
  expect([currentStartLevelOrder, nodeAt('level_1')?.alive]).toEqual([100, true]);
  await play(tap('backBtn-smartAuto'), wait(0.4));
  await open('levelOrderItem_1');
  expect(read('describe')).toBe('通过之前关卡\n自动解锁');
  await play(tap('btn_OK'), wait(0.3));
  await until(() => !locker());
  // Unlike on the hub, the dialog leaves the player on the same screen and only makes 104 the
  // current chapter.
  expect([sceneName(), currentStartLevelOrder]).toEqual(['LevelOrderSelectSceneV2', 104]);
  await play(tap('levelOrderItem_1'), wait(0.1));
  // A group here shows its levels at once; this one has three, so there is no node for a fourth.
  expect([nodeAt('level_3')?.alive, nodeAt('level_4')]).toEqual([true, undefined]);
});
