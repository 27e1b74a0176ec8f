/*
 * Plays taps, drags and tilts on whole levels to check what tips cost, when they open and what
 * becomes of a video that comes late. Most tests set the scene with `begin` and compare the pair
 * that `now` reads: the texts on show and the keys left. The store is new for each test, but the
 * host and the online settings are shared, so a test that needs special ones sets them itself. The
 * later tests check that a level stands still behind the panel.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { chapterWith } from '../../core/builtInOrders.ts';
import { enterChapter } from '../../core/chapters.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { Label } from '../../engine/label.ts';
import { nodeAt, prefabs } from '../../engine/scenes.ts';
import { keepIn, memoryStore } from '../../engine/store.ts';
import { atOnce, drag, play, tap, tilt, wait } from '../../engine/testing/play.ts';
import { sees } from '../../engine/testing/waiting.ts';
import { useHost } from '../../host/host.ts';
import { lateVideo, quietAdKit, quietHost } from '../../host/quiet.ts';
import { texts } from '../../levels/LevelSorrel17/LevelSorrel17_30.scene.ts';
import { openWithPanels } from '../testing/openWithPanels.ts';
import { LevelTips } from './LevelTips.ts';

const { Instance: memory } = GameConfig;
const { Instance: online, Status } = OnlineConfig;
const [hint, solution] = texts.tips;
const button = 'preferredUseTipsCardTipsButton';
/**
 * The whole path is needed because the panel with the player's keys has a button of the same name.
 */
const useKey = 'LevelTips/background/提示2/keyArea/porpTipsCardNode/useTipsCardButton';

const toast = vi.fn();
type Video = Parameters<typeof quietAdKit>[0];

/**
 * The host is set before the level opens. Keys are added to those already stored, so a second call
 * in the same test raises the number instead of setting it.
 */
async function begin(keys: number, video?: Video) {
  useHost(quietHost({ toast, adKit: quietAdKit(video) }));
  memory.addPropTipsCard(keys);
  await openWithPanels('LevelSorrel17_30');
}

/** What there is to read, as far as the panel is open, and how many keys are left. */
const now = () => {
  // A closed panel reads as an empty list, which tells it from an open one whose second text is
  // still ''.
  const panel = nodeAt('LevelTips')!;
  return [panel.active ? panel.get(LevelTips)!.tipsTextArray.map(({ text }) => text) : [], memory.getPropTipsCard()];
};

beforeEach(() => {
  keepIn(memoryStore());
  enterChapter(1);
  toast.mockClear();
});

// A key goes before a video: the first row opens the tip although no video is ready. Without a key
// only a watched video opens it, and the other two end in a notice. No row leaves a key over.
test.each<[keys: number, video: Video, opens: boolean, notice?: string]>([
  [1, 'none ready', true],
  [0, 'watched', true],
  [0, 'left early', false, '观看完视频才会有提示哦'],
  [0, 'none ready', false, '暂无广告'],
])('with %i keys and a video that is %s, the first tip opens: %s', async (keys, video, opens, notice) => {
  await begin(keys, video);
  // The mark of a video shows only while there is no key to pay with.
  expect(nodeAt(button)!.find('icon_video')!.active).toBe(keys === 0);
  await play(tap(button), wait(0.1));
  expect(now()).toEqual([opens ? [hint, ''] : [], 0]);
  expect(nodeAt(button)!.find('icon_video')!.active).toBe(true);
  expect(toast.mock.lastCall?.[0]).toBe(notice);
});

test('the second tip is had for a video or a key; from then on both can be read for nothing', async () => {
  await begin(1, 'left early');
  // The only key pays for the first tip. After that neither the key button, with 0 keys, nor a
  // video left early may open the second.
  await play(tap(button), wait(0.3), tap(useKey), tap('btn2_video'), wait(0.1));
  expect(now()).toEqual([[hint, ''], 0]);
  expect(toast).toHaveBeenLastCalledWith('观看完视频才会有奖励哦', 2.3);
  memory.addPropTipsCard(2);
  await play(tap(useKey));
  expect(now()).toEqual([[hint, solution], 1]);

  // Opening the panel again costs nothing once both tips are known, so the one key stays. Its
  // closer is there at once, as there is nothing more to offer.
  await play(tap('LevelTips/background/close'), wait(0.3), tap(button), wait(0.3));
  expect(now()).toEqual([[hint, solution], 1]);
  expect([nodeAt('btNode')!.alive, nodeAt(useKey)!.alive]).toEqual([false, false]);
  await play(tap('LevelTips/background/close'), wait(0.3));
  // With the last key gone the button would ask for a video, but it must not where both tips are
  // open already.
  memory.usePropTipsCard(1);
  // This button starts inactive in the top bar, so it is switched on by hand to show that both
  // ways lead to the same tips.
  nodeAt('tipsButton')!.active = true;
  for (const lamp of [button, 'tipsButton']) {
    await play(tap(lamp), wait(0.3));
    expect([now(), nodeAt(button)!.find('icon_video')!.active]).toEqual([[[hint, solution], 0], false]);
    await play(tap('LevelTips/background/close'), wait(0.3));
  }
});

test('a video that comes late shows its tip all the same, or is worth a key where the level was left', async () => {
  await begin(1);
  const { adKit, come } = lateVideo();
  useHost(quietHost({ toast, adKit }));
  // The closer comes late while the second tip can still be had, hence the long wait. The video is
  // then still on its way when the panel closes, and its coming has to open the panel again.
  await play(tap(button), wait(2.2), tap('btn2_video'), tap('LevelTips/background/close'), wait(0.3));
  come();
  await play(wait(0.1));
  expect(now()).toEqual([[hint, solution], 0]);

  // The host with the late video stays in use. The new store holds no key, so the tap asks for a
  // video, and opening the level anew takes away the panel it was meant for.
  keepIn(memoryStore());
  await openWithPanels('LevelSorrel17_30');
  await play(tap(button), wait(0.1));
  await openWithPanels('LevelSorrel17_30');
  come();
  await play(wait(0.1));
  expect(now()).toEqual([[], 1]);
});

test('a video for a tip that was had for a key by then is worth a key', async () => {
  await begin(0);
  const { adKit, come } = lateVideo();
  useHost(quietHost({ toast, adKit }));
  await play(tap(button));
  // The video was asked for with no tip open, and this key opens the first one meanwhile. The late
  // video must not open the second unasked, so the count runs 0 + 1 - 1 + 1 = 1.
  memory.addPropTipsCard(1);
  await play(tap(button), wait(0.3));
  come();
  await play(wait(0.1));
  expect(now()).toEqual([[hint, ''], 1]);
});

test('tips that are open stay so while another tab plays another level', async () => {
  await begin(3);
  await play(tap(button), wait(0.3), tap(useKey), tap('LevelTips/background/close'), wait(0.3));
  // Changes the stored level under the open one, as another tab would. Tips belong to the level on
  // screen, so of 3 keys 2 are spent and the second look is free.
  memory.setCurrentLevel(2);
  await play(tap(button), wait(0.3));
  expect(now()).toEqual([[hint, solution], 1]);
});

test('two fingers pay for one tip', async () => {
  await begin(5);
  // Both taps fall together, and the first has to settle the matter: 5 keys become 4, then 3 for
  // the second tip.
  await play(atOnce(tap(button), tap(button)), wait(0.3));
  expect(now()).toEqual([[hint, ''], 4]);
  await play(atOnce(tap(useKey), tap(useKey)));
  expect(now()).toEqual([[hint, solution], 3]);
});

test('nobody loses a race while he reads a tip', async () => {
  memory.addPropTipsCard(1);
  enterChapter(chapterWith('LevelPell5_158')!);
  const level = await openWithPanels('LevelPell5_158');
  const clock = nodeAt('time')!.get(Label)!;
  await play(tap(button), wait(1));
  const left = clock.text;
  // A minute passes for the panel but not for the race, whose clock must show the same text
  // afterwards and lose just 2 in the two seconds after closing.
  await play(wait(60));
  expect([clock.text, level.loseTime]).toEqual([left, 0]);
  await play(tap('LevelTips/background/close'), wait(2));
  expect(Number(clock.text)).toBe(Number(left) - 2);
});

test('what the phone does while he reads a tip is no wrong move', async () => {
  memory.addPropTipsCard(1);
  enterChapter(chapterWith('LevelSorrel17_92')!);
  const level = await openWithPanels('LevelSorrel17_92');
  const fall = Array.from({ length: 20 }, () => tilt('head'));
  await play(tap(button), ...fall);
  expect(level.loseTime).toBe(0);
  // The same tilts cost a loss once the panel is gone, which proves that they would have counted
  // before.
  await play(tap('LevelTips/background/close'), wait(0.3), ...fall);
  expect(level.loseTime).toBe(1);
});

test('whoever still holds a thing when a panel comes may let go of it', async () => {
  memory.addPropTipsCard(1);
  enterChapter(chapterWith('LevelPell8_132')!);
  const level = await openWithPanels('LevelPell8_132');
  const miss = drag('role', [0, 200], 0.6);
  // The drag is under way when the panel comes, so its end must not be judged. Played alone below,
  // the same drag is a loss.
  await play(atOnce(miss, tap(button)), wait(1.5), tap('LevelTips/background/close'), wait(0.5));
  expect(level.loseTime).toBe(0);
  await play(miss);
  expect(level.loseTime).toBe(1);
});

test('it can not be closed by mistake', async () => {
  await begin(1);
  const isOpen = () => nodeAt('LevelTips')!.active;
  // This point lies below the card, on the shade.
  await play(tap(button), wait(0.3), tap([0, -540]), wait(0.3));
  expect([isOpen(), nodeAt('LevelTips/background/close')!.active]).toEqual([true, false]);
  await play(wait(1.5), tap('LevelTips/background/close'), wait(0.3));
  expect(isOpen()).toBe(false);
});

test('nobody pays for tips that did not come', async () => {
  await begin(1);
  nodeAt('LevelTips')!.destroy();
  await play(tap(button));
  expect([memory.getPropTipsCard(), toast.mock.lastCall?.[0]]).toEqual([1, '提示还在路上，请稍后再试']);
});

test('behind the place where keys are used, two fingers find a key, once', async () => {
  online.status = Status.OnMarket;
  online.useEasterEgg2 = true;
  online.easterEggStartLevel2.tipsCardsInTipsUseButton = -1;
  // Two points 40 to either side of the middle of the key button: the second note at y -115 and
  // the key area at -52 in it come to about -168.
  const places = [-40, 40].map((x): [number, number] => [x, -168]);
  const openTipsOf = async (level: number) => {
    enterChapter(1);
    await begin(1);
    enterChapter(2);
    const panel = nodeAt('LevelTips')!;
    // The level has to be set before the panel is switched on, because that opens the next tip of
    // whichever level is set. A level not used before ends up with one tip open, so the key area
    // shows.
    panel.get(LevelTips)!.setLevelIndex(level);
    panel.active = true;
  };
  await openTipsOf(1);
  // One finger does not uncover anything, and the tap spends the key as usual.
  await play(drag(places[0], [0, -250]), tap([0, -168]));
  expect([now()[1], nodeAt('TipsCardsReceiver')]).toEqual([0, undefined]);

  await openTipsOf(2);
  // The first fetch fails, so the find has to survive it: the player is told, and a second tap
  // works.
  vi.spyOn(prefabs, 'fetch').mockRejectedValueOnce(new Error('offline'));
  await play(atOnce(...places.map(place => drag(place, [0, -250]))), tap([0, -168]), wait(0.5));
  expect(toast.mock.lastCall?.[0]).toBe('没能打开，请再试一次');
  await play(tap([0, -168]));
  await sees('TipsCardsReceiver');
  // The tap went to the find and not to the button, so the key from `begin` is still there.
  // Receiving adds one, which makes 2.
  expect(now()[1]).toBe(1);
  await play(wait(0.3), tap('btn_receive'), wait(0.3));
  expect([nodeAt('TipsCardsReceiver'), memory.getPropTipsCard()]).toEqual([undefined, 2]);

  // Once received, the egg is gone from a level opened later.
  await openTipsOf(3);
  expect(nodeAt('egg')).toBeUndefined();
});
