/*
 * Plays whole visits to a level and checks what the result screen offers afterwards: keys, films,
 * advertisements and the way on. `win` brings a test to the finished result, and `prepare` lets it
 * change settings between the opening of the level and the win. The host is replaced by a quiet
 * one, whose parts a test overrides to steer a share or an advertisement.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import '../../utils/AnalyticsQuenby.ts';
import { enterChapter } from '../../core/chapters.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { Label } from '../../engine/label.ts';
import { nodeAt, sceneName } from '../../engine/scenes.ts';
import { Sprite } from '../../engine/sprite.ts';
import { keepIn, memoryStore } from '../../engine/store.ts';
import { play, tap, wait } from '../../engine/testing/play.ts';
import { sees, until } from '../../engine/testing/waiting.ts';
import { useHost } from '../../host/host.ts';
import { quietAdKit, quietHost } from '../../host/quiet.ts';
import { TopVideoConfig } from '../../utils/TopVideoConfig.ts';
import { VideoRecorderManager } from '../../utils/VideoRecorderManager.ts';
import { openLevel } from '../testing/openLevel.ts';
import { settled } from '../testing/settled.ts';

const { Instance: memory } = GameConfig;
const { Instance: online, Status } = OnlineConfig;
const toast = vi.fn();

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  // A new store for each test, so keys and marks from one don't count in the next.
  keepIn(memoryStore({ currentHeroIDKey: '1' }));
  useHost(quietHost({ toast }));
  toast.mockClear();
  enterChapter(1);
});

async function win(prepare = () => {}) {
  const level = await openLevel('LevelSorrel17_30');
  // Runs before the win, because the result reads its settings when it is set up.
  prepare();
  await sees('LevelTopBar');
  await play(wait(0.1));
  level.win(0.1);
  await sees('traitFunctionV2Next');
  await play(wait(0.7));
}

test.each([
  { chapter: 1, ids: [] },
  { chapter: 104, ids: ['video'] },
] as const)('a film earns its key once; those of chapter $chapter are ranked as $ids', async ({ chapter, ids }) => {
  // Stands in for the recorder's own judgement, which would otherwise refuse the film.
  vi.spyOn(VideoRecorderManager, 'canShareLastVideo').mockReturnValue(true);
  enterChapter(chapter);
  await win();
  // While the recorder runs, the film button stays hidden and the tap below would find nothing.
  expect(VideoRecorderManager.isOnRunning()).toBe(false);
  await play(tap('shareVideo'), wait(0.1));
  expect([memory.getPropTipsCard(), toast.mock.lastCall![0]]).toEqual([1, '恭喜获得1把钥匙']);
  expect(TopVideoConfig.Instance.getTop50VideoIDArr()).toEqual(ids);
  expect(nodeAt('shareVideo/key')!.active).toBe(false);
  // The same film again: the number of keys stays at 1 and the message changes.
  await play(tap('shareVideo'), wait(0.1));
  expect([memory.getPropTipsCard(), toast.mock.lastCall![0]]).toEqual([1, '该录屏已分享过，\n换个关卡分享来获得奖励']);
});

test('an advertisement leaves the time to read how it went, and comes to nobody who has gone on', async () => {
  const showInters = vi.fn();
  useHost(quietHost({ adKit: { ...quietAdKit(), getIntersFlag: () => true, showInters } }));
  await win();
  // Three seconds are longer than the delay of the advertisement, so one still pending after
  // leaving would show up here.
  await play(tap('traitFunctionV2Next'), wait(3));
  expect(showInters).not.toHaveBeenCalled();
  await win();
  // `win` has already waited 0.7 seconds on the result, which is still too early.
  expect(showInters).not.toHaveBeenCalled();
  await play(wait(2));
  expect(showInters).toHaveBeenCalledOnce();
});

test('a finger points at what is new at home after two wins, not after every one', async () => {
  keepIn(memoryStore({ ...settled, lastLevel2: '8', currentHouseIDKey: '1' }));
  // The count of reminders lives in the module and outlasts a scene: it goes 1, 2, 3 over these
  // wins, and 3 is above the limit of 2.
  for (const points of [true, true, false]) {
    await win();
    expect(nodeAt('start_hand')!.active).toBe(points);
  }
});

test('for a video there is a key on the result as well, once', async () => {
  await win();
  // The second tap comes at once, to prove that one gift can't pay twice.
  await play(tap('gift'), tap('gift'), wait(0.2));
  expect([memory.getPropTipsCard(), nodeAt('gift')]).toEqual([1, undefined]);
});

test('a film that is no good is offered no more', async () => {
  vi.spyOn(VideoRecorderManager, 'canShareLastVideo').mockReturnValue(true);
  // Fails without a reason, which the result screen takes as a fault of the film itself; with a
  // reason the button would stay.
  useHost(quietHost({ toast, shareVideo: (_, { fail }) => (fail as () => void)() }));
  await win();
  await play(tap('shareVideo'));
  expect([nodeAt('shareVideo')!.active, toast.mock.lastCall![0]]).toEqual([false, '分享失败\n请重新录制视频']);
});

test('a film that is too short is not offered', async () => {
  await win();
  expect(nodeAt('shareVideo')!.active).toBe(false);
});

test('where it is switched on, the way on offers a key for a video, and then is itself again', async () => {
  await win(() => {
    online.status = Status.OnMarket;
    online.levelVideoADStatus.PlayedResultWin = true;
    online.levelPlayedResultWinVideoAD.adjustNextBtnState.delayShowSmallLevel = 1;
  });
  // The label is kept, since the same node changes its words when the offer ends.
  const words = nodeAt('traitFunctionV2Next')!.getBelow(Label)!;
  expect(words.text).toBe('视频领取(5)');
  await play(tap('traitFunctionV2Next'), wait(0.1));
  // The first press claims the video's key and stays in the scene instead of going on.
  expect([memory.getPropTipsCard(), sceneName()]).toEqual([1, 'LevelSorrel17_30']);
  // Lets the five seconds of the offer run out, after which the button goes on as usual.
  await play(wait(5));
  expect(words.text).toBe('下一关');
  await play(tap('traitFunctionV2Next'));
  await sees('fire');
  expect(memory.adjustWinLayer).toEqual({ levelIndex: 1 + 3, rangeIndex: 1 });
});

test('after a loss the offered tip tells whether it costs a video, a key, or nothing', async () => {
  const level = await openLevel('LevelSorrel17_30');
  // The price depends on which tips are open, so the tips have to be there before the loss.
  await until(() => level.node.find('LevelTips'));
  level.hasMoreOpportunitiesPlay = false;
  level.lose(0.1);
  const offer = await sees('adVideo');
  // False when the mark is hidden, otherwise the picture that it shows.
  const price = () => {
    const mark = offer.named('icon')!;
    return mark.active && mark.get(Sprite)!.picture;
  };
  await play(wait(0.7));
  const video = price();
  memory.addPropTipsCard(2);
  // The picture changes while the result is open, because the mark follows the number of keys.
  expect([price() === video, memory.getPropTipsCard()]).toEqual([false, 2]);
  await play(tap('adVideo'), wait(0.3));
  // Opening a tip took one of the two keys.
  expect([nodeAt('LevelTips')!.active, memory.getPropTipsCard()]).toEqual([true, 1]);
  // Uses the last key on the second tip; with the tips known, the mark disappears.
  await play(tap('LevelTips/background/提示2/keyArea/porpTipsCardNode/useTipsCardButton'), wait(0.1));
  expect(price()).toBe(false);
});
