/*
 * Plays the finding of hidden companions in the running game, with simulated fingers on real
 * scenes. `openHub` starts the hub with far advanced progress, a move is played, and `take`
 * accepts whoever appears and returns all ids found so far. The tests go from the hub to the list
 * of companions, the level selection, the results, single levels and the video ranking. Many also
 * check the opposite: that a gesture finds nobody twice, presses no button and leaves no scene.
 */
import { readFileSync } from 'node:fs';
import { beforeEach, expect, test, vi } from 'vitest';
import { AccelerometerUtil } from '../../core/AccelerometerUtil.ts';
import { type Chapter, enterChapter } from '../../core/chapters.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { events } from '../../engine/events.ts';
import { centre } from '../../engine/geometry.ts';
import { AREA, nodeAt, openScene, sceneName } from '../../engine/scenes.ts';
import {
  atOnce,
  drag,
  hold,
  inTurn,
  type Move,
  play,
  rub,
  shake,
  tap,
  type Way,
  wait,
} from '../../engine/testing/play.ts';
import { sees, until, within } from '../../engine/testing/waiting.ts';
import { grant } from '../../host/answers.ts';
import type { Host } from '../../host/host.ts';
import { findCompanion } from '../../level/mechanics/companion.ts';
import { openLevel } from '../../level/testing/openLevel.ts';
import { DeveloperService } from '../../utils/DeveloperService.ts';
import { VideoRecorderManager } from '../../utils/VideoRecorderManager.ts';
import { pressed, reachOlder, visit } from '../testing/visit.ts';

const { Instance: memory } = GameConfig;

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

/** So much is won that every secret is due. */
const kept = {
  lastLevel2: '60',
  currentHeroIDKey: '1',
  ...Object.fromEntries([2, 3, 5, 6, 7, 12, 14, 15, 16, 17, 18, 19].map(chapter => [`lastLevel2_${chapter}`, '15'])),
};

/**
 * `more` is spread after `kept`, so a test can take back progress for one chapter. The hub counts
 * as ready once `growSystem` is there. The switch `useEasterEgg` is on, since `eggsAreOn` guards
 * some of the secrets.
 */
async function openHub(more: Record<string, string> = {}, host: Partial<Host> = {}) {
  await visit('StartScene', { kept: { ...kept, ...more }, tuned: { useEasterEgg: true }, host });
  await until(() => nodeAt('growSystem'));
  await play(wait(0.1));
}

/** Takes whoever stands there, and tells who has come in all. */
async function take() {
  // Waits for the popup itself, so a test fails here when nobody comes.
  await until(() => nodeAt('wiveByEasterEggPrefab')?.alive);
  await play(wait(0.4), tap('receive'), wait(0.3));
  // The list holds everybody found since the start of the test, not just the latest one: a second
  // find gives `[6, 33]`.
  return memory.getEasterEggWifeInfo().IDArray;
}

/**
 * The first finger stays down from 0 to 1 s, the other from 0.5 to 0.9 s, so both rest together
 * for 0.4 s.
 */
const both = (one: string, other: string) => atOnce(hold(one, 1), inTurn(wait(0.5), hold(other, 0.4)));
/**
 * The second step undoes the first: (120, 0) is followed by (-120, 0), and the cover ends where it
 * began.
 */
const outAndBack = (x: number, y: number): Way[] => [
  [x, y],
  [-x, -y],
];
/**
 * Two fingers, 60 apart, make the same steps. `Hideout` divides each step by the fingers needed,
 * so the cover goes as far as one finger does: a pull of 20 adds 10 from each. The point counts
 * from the middle of the area.
 */
const two = (x: number, y: number, ...ways: Way[]) => atOnce(drag([x - 30, y], ways), drag([x + 30, y], ways));
/** Held for a while, and then pulled away. */
const late = (place: string, way: [number, number]) => drag(place, [[0, 0], way], 1.6);

// For 53 the button of chapter 19 is held for only 0.3 s while the other finger rests on the
// house. Held alone for 0.5 s, the same button gives 52.
test.each<{ id: number; move: Move; older?: string }>([
  { id: 14, move: both('hero', 'house') },
  { id: 15, move: drag('hero', [120, 0]) },
  { id: 24, move: two(170, 40, [-190, 60]) },
  { id: 42, older: 'btnLevelOrder12', move: both('btnLevelOrder12', 'house') },
  { id: 43, older: 'btnLevelOrder14', move: both('btnLevelOrder14', 'wifeLayer(other)') },
  { id: 44, older: 'btnLevelOrder14', move: both('btnLevelOrder14', 'btnLevelOrder15') },
  { id: 45, older: 'btnLevelOrder16', move: both('btnLevelOrder16', 'hero') },
  { id: 46, older: 'btnLevelOrder16', move: both('btnLevelOrder16', 'house') },
  { id: 48, older: 'btnLevelOrder17', move: late('btnLevelOrder17', [0, 60]) },
  { id: 49, older: 'btnLevelOrder17', move: both('btnLevelOrder17', 'wifeLayer(other)') },
  { id: 50, move: late('wifeLayer(other)', [200, 0]) },
  { id: 51, older: 'btnLevelOrder18', move: both('btnLevelOrder18', 'hero') },
  { id: 52, older: 'btnLevelOrder19', move: hold('btnLevelOrder19', 0.8) },
  { id: 53, older: 'btnLevelOrder19', move: atOnce(hold('house', 1), inTurn(wait(0.3), hold('btnLevelOrder19', 0.3))) },
])('on the hub hides $id', async ({ id, move, older }) => {
  await openHub();
  if (older) await reachOlder(older);
  await play(move, wait(0.1));
  // The hub must still be the scene and the list closed: fingers that found somebody may not also
  // count as taps on what they touched.
  expect([await take(), sceneName(), nodeAt('growSystemList')]).toEqual([[id], 'StartScene', undefined]);
  expect(pressed()).toEqual([]);
  // The same move again finds nobody, because `isDue` refuses whoever is there already.
  await play(move, wait(0.3));
  expect(nodeAt('wiveByEasterEggPrefab')).toBeUndefined();
});

// Only the hero's cover is `strict`. Pulled 120 it is past its `far` of 30, but back at 0 it is no
// longer off, and `isFound` is dropped. The other covers keep `isFound` once it was true.
test.each<{ id: number; move: Move; older?: string; finds?: boolean }>([
  { id: 24, move: two(170, 40, ...outAndBack(-190, 60)) },
  { id: 48, older: 'btnLevelOrder17', move: drag('btnLevelOrder17', [[0, 0], ...outAndBack(0, 60)], 2.4) },
  { id: 50, move: drag('wifeLayer(other)', [[0, 0], ...outAndBack(200, 0)], 2.4) },
  { id: 15, move: drag('hero', outAndBack(120, 0)), finds: false },
])('whoever puts the cover back over $id has found her: $finds', async ({ id, move, older, finds = true }) => {
  await openHub();
  if (older) await reachOlder(older);
  await play(move, wait(0.3));
  if (finds) expect(await take()).toEqual([id]);
  else expect(nodeAt('wiveByEasterEggPrefab')).toBeUndefined();
});

// Each of these buttons has a secret of its own besides the one it shares with the second place.
// Once the pair has been found, the same fingers may not uncover another, though they go on to
// pull by 60.
test.each([
  ['btnLevelOrder19', 'house', 53],
  ['btnLevelOrder17', 'wifeLayer(other)', 49],
])('fingers that stay on %s and %s find one companion, not two', async (one, other, id) => {
  await openHub();
  await reachOlder(one);
  const stay = (place: string) =>
    drag(
      place,
      [
        [0, 0],
        [0, 0],
        [0, 60],
      ],
      2,
    );
  await play(atOnce(stay(one), stay(other)), wait(0.5));
  expect(await take()).toEqual([id]);
  await play(wait(0.5));
  // `hidden` is the figure that stands behind a cover, and it must be gone with the fingers. The
  // names of pressed buttons are spread into the list, so it has two entries only when nothing was
  // pressed.
  expect([nodeAt('wiveByEasterEggPrefab'), nodeAt('hidden'), ...pressed()]).toEqual([undefined, undefined]);
});

/** A thick finger rolls a little as soon as it has landed. */
const restless = (place: string, way: Way = [0, 0]) => {
  // The first step slides about 23 (22 across, 8 up), then eight empty steps let the time of
  // holding pass. `Hideout` must still take the touch for still after that slide, or it would
  // forget the finger before `after` is over.
  const stays = Array.from({ length: 8 }, (): Way => [0, 0]);
  return drag(place, [[22, 8], ...stays, way], 1);
};

test.each<{ id: number; move: Move; older?: string }>([
  { id: 14, move: atOnce(restless('hero'), restless('house')) },
  { id: 42, older: 'btnLevelOrder12', move: atOnce(restless('btnLevelOrder12'), restless('house')) },
  { id: 48, older: 'btnLevelOrder17', move: restless('btnLevelOrder17', [0, 60]) },
  { id: 50, move: restless('wifeLayer(other)', [200, 0]) },
  { id: 52, older: 'btnLevelOrder19', move: restless('btnLevelOrder19') },
])('a finger that slides a little while it holds finds $id all the same', async ({ id, move, older }) => {
  await openHub();
  if (older) await reachOlder(older);
  await play(move, wait(0.1));
  expect([await take(), sceneName(), ...pressed()]).toEqual([[id], 'StartScene']);
});

test('a chapter that is scrolled out of the list hides nobody beside the game', async () => {
  await openHub();
  await play(tap('button(LevelOrderMoreOld)'), wait(0.6));
  // Makes sure the button really lies past the right edge; otherwise the hold below would prove
  // nothing.
  expect(centre(nodeAt('btnLevelOrder19')!.worldBox).x).toBeGreaterThan(AREA.width);
  await play(hold('btnLevelOrder19', 0.8), wait(0.3));
  expect(nodeAt('wiveByEasterEggPrefab')).toBeUndefined();
});

// Chapter 2 has 0 here, and `isDue` asks for more than 0. So neither the pair of hero and house
// nor the hero pulled by 60, twice his `far` of 30, gives anybody.
test('what lies under an open panel, or is too early for the player, hides nobody', async () => {
  await openHub({ lastLevel2_2: '0' });
  await play(both('hero', 'house'), drag('hero', [0, 60]), wait(0.3));
  expect(nodeAt('wiveByEasterEggPrefab')).toBeUndefined();
});

test('five taps wake somebody in the list', async () => {
  await openHub({ wifeInfoKey: JSON.stringify({ count: 1, currentID: 1, IDArray: [1] }) });
  await play(tap('wife_0'));
  await until(() => nodeAt('wifeSystemList'));
  // Shifts the boxes by hand in place of a scroll, to bring `box_25` under the taps.
  nodeAt('box_25')!.parent!.y += 1700;
  const pause = wait(0.6);
  // Four taps leave the count one short of the five it takes; the single tap below completes it.
  await play(wait(0.5), ...[1, 2, 3, 4].flatMap(() => [tap('box_25'), pause]));
  expect(nodeAt('wiveByEasterEggPrefab')).toBeUndefined();
  await play(tap('box_25'));
  // She may come when the list has been closed already.
  nodeAt('wifeSystemList')!.active = false;
  // Taking her must not open the closed list again, although its node still exists.
  expect([await take(), nodeAt('wifeSystemList')!.active]).toEqual([[25], false]);
});

test('behind the first levels hides 16, also after a look at them', async () => {
  await openHub();
  await visit('LevelSelectSceneV2', { kept, tuned: { useEasterEgg: true } });
  // `far` is 59 and the distance has to be greater: 59 finds nobody, while the 60 further down
  // does.
  await play(drag('range_1', [0, -59]), wait(0.3));
  expect(nodeAt('wiveByEasterEggPrefab')).toBeUndefined();
  // The range is opened and left again in between. `Hideout` looks up `range_1` anew when a first
  // finger lands, so the secret must still work afterwards.
  await play(wait(0.5), tap('range_1'), wait(0.3), tap('backBtn-smartAuto'), wait(0.5));
  await play(drag('range_1', outAndBack(0, -60)));
  expect(await take()).toEqual([16]);
});

/** A level of this chapter is won, and its result stands there. */
async function win(chapter: Chapter, more: Record<string, string> = {}) {
  // The progress is set first, then the chapter, and only then the level is opened. The secrets in
  // the result go by the current chapter, not by the level's name, so one level serves for all
  // chapters.
  await openHub(more);
  enterChapter(chapter);
  const level = await openLevel('LevelSorrel17_30');
  await sees('LevelTopBar');
  level.win(0.1);
  await sees('traitFunctionV2Next');
  await play(wait(0.8));
}
const title = 'LevelPlayedResult/container/background/title';

// 36 also needs the sixth level of chapter 12, hence the extra `currentLevel2_12`.
test.each([
  { chapter: 3 as const, id: 20 },
  { chapter: 12 as const, id: 36, more: { currentLevel2_12: '6' } },
])('$id has to be rubbed from the title of a result in chapter $chapter', async ({ chapter, id, more }) => {
  await win(chapter, more);
  // One rub stays below the 80 strokes needed. Lifting the finger does not set the count back, so
  // the second rub adds to it: with 60 strokes each, 60 is too few and 120 enough.
  await play(rub(title, 1), wait(0.5));
  expect(nodeAt('wiveByEasterEggPrefab')).toBeUndefined();
  await play(rub(title, 1));
  await until(() => nodeAt('wiveByEasterEggPrefab')?.alive);
  // Closing the popup instead of tapping `receive` keeps her as well. The last drag shows that the
  // title gives nobody a second time.
  await play(wait(0.3), tap('wiveByEasterEggPrefab/paper/close'), wait(0.5), drag(title, [60, 0]), wait(0.5));
  expect([memory.getEasterEggWifeInfo().IDArray, nodeAt('wiveByEasterEggPrefab')]).toEqual([[id], undefined]);
});

test('behind the way on hide two friends, and a shake lets the second one go first', async () => {
  await win(2);
  const { x, y } = centre(nodeAt('traitFunctionV2Next')!.worldBox);
  // `two` counts from the middle of the area, the box of the node from its corner, so half the
  // area is taken off.
  const pull = (way: [number, number]) => two(x - AREA.width / 2, y - AREA.height / 2, way);
  // This cover has no `far`: it must be clear of her altogether, and 20 is too little for that.
  await play(pull([0, 20]), wait(0.3));
  expect(nodeAt('wiveByEasterEggPrefab')).toBeUndefined();
  await play(pull([0, -280]));
  expect(await take()).toEqual([6]);
  // With 6 already there, `who` offers 33 behind the same cover.
  await play(wait(0.4), pull([0, 200]));
  await until(() => nodeAt('wiveByEasterEggPrefab')?.alive);
  expect(await take()).toEqual([6, 33]);
  // The cover is back in its place and takes taps again, so the game goes on.
  await play(wait(0.5), tap('traitFunctionV2Next'), wait(0.2));
  expect(sceneName()).not.toBe('LevelSorrel17_30');
});

test('a shaken phone changes who is offered', async () => {
  await win(2);
  const { x, y } = centre(nodeAt('traitFunctionV2Next')!.worldBox);
  await play(two(x - AREA.width / 2, y - AREA.height / 2, [0, 200]));
  await until(() => nodeAt('wiveByEasterEggPrefab')?.alive);
  // 2² + 2² + 0² = 8, which is above the limits of 2 and 4 in `shaken`. The general limit of 8
  // would not be passed, as the sum has to be greater.
  events.emit(AccelerometerUtil.EventUpdate, { x: 2, y: 2, z: 0 });
  expect(await take()).toEqual([33]);
});

test('whoever goes on before he has taken her plays the next level undisturbed', async () => {
  await win(2);
  const { x, y } = centre(nodeAt('traitFunctionV2Next')!.worldBox);
  await play(two(x - AREA.width / 2, y - AREA.height / 2, [0, 200]));
  await until(() => nodeAt('wiveByEasterEggPrefab')?.alive);
  // The popup is still open when the level starts. Its listener for shakes has to end with it, or
  // the shake below would reach it in the new level.
  const level = await openLevel('LevelIP2_23');
  await play(shake(), drag('octopus', 'girl'));
  expect(await within(5, () => level.winTime === 1)).toBe(true);
});

/**
 * The second finger is down from 0.3 to 0.4 s, well within the 0.6 s of the first.
 */
const together = (one: string, other: string) => atOnce(hold(one, 0.6), inTurn(wait(0.3), hold(other, 0.1)));

test.each<{ level: string; egg: string; id: number; follower?: number; move: Move }>([
  {
    level: 'LevelSorrel5_33',
    egg: 'LevelCase1_MergeThreeBeauties',
    id: 21,
    move: inTurn(drag('girl1', 'girl2'), drag('girl3', 'girl2')),
  },
  {
    level: 'LevelSorrel5_50',
    egg: 'LevelCase2_TwoFingersCombine2People',
    id: 22,
    move: atOnce(drag('boy', [150, 0]), drag('girl', [-150, 0])),
  },
  {
    level: 'LevelSorrel5_151',
    egg: 'LevelCase3_AllMundyMerge3To1BigAndContinuousClick',
    id: 34,
    move: inTurn(drag('feces1', 'saucer2'), drag('feces3', 'saucer2')),
  },
  {
    level: 'LevelSorrel5_134',
    egg: 'LevelCase4_ClickSisterAndMagnifyingGlass',
    id: 35,
    move: together('girl', 'magnifier'),
  },
  {
    level: 'LevelSorrel18_30',
    egg: 'LevelCase7_ClickTwoPeopleAtTheSameTime',
    id: 39,
    move: together('boy', 'girl'),
  },
  { level: 'LevelSorrel5_168', egg: 'LevelCase8_LongPressCow', id: 40, follower: 41, move: hold('cattle', 1.6) },
])('$level hides $id, but no other level does', async ({ level: name, egg, id, follower, move }) => {
  await openHub();
  await openLevel('LevelSorrel17_30');
  // This level has another name than the one listed for the secret, so `isStateOpen` is false and
  // nobody may come.
  findCompanion(egg);
  const level = await openLevel(name);
  await play(move);
  // Finding somebody is not winning: the level has to remain unsolved.
  expect([await take(), level.winTime]).toEqual([[id], 0]);
  if (follower) {
    // Where two ids are listed, the same move brings the next one not yet there: 41 after 40.
    await play(move);
    expect(await take()).toEqual([id, follower]);
  }
  // Now everybody listed for the level is there, and even a fresh start of it gives nobody.
  await openLevel(name);
  await play(move, wait(0.3));
  expect(nodeAt('wiveByEasterEggPrefab')).toBeUndefined();
});

test('a film of people with names brings a prize when it is among the best', async () => {
  // The path is relative, so the tests have to run from the folder that contains `server`.
  const ranking = readFileSync('server/public/api/top_videos', 'utf8');
  vi.spyOn(DeveloperService, 'openAndSendXMLHttpRequest').mockImplementation((_path, done) =>
    done({ status: 200, text: ranking, header: () => null }),
  );
  vi.spyOn(VideoRecorderManager, 'canShareLastVideo').mockReturnValue(true);
  // The host reports the shared film under the id of the first one in last week's ranking, so that
  // the player's film is found among the best.
  const { video_id: videoId } = JSON.parse(ranking).d.last_week_rank.data[0];
  await openHub({}, { shareVideo: (_, answers) => grant('shareAppMessage', answers, { videoId }) });
  const open = async () => {
    openScene('StartScene');
    await until(() => nodeAt('growSystem'));
    await play(wait(0.5), tap('top50_video'));
    await until(() => nodeAt('TopVideoLayer'));
    await play(wait(0.5), tap('Button_rank'), wait(0.5));
  };
  await open();
  // Nothing has been shared yet, so there is no prize to fetch, though the ranking is the same as
  // later.
  expect(nodeAt('awardNode')!.active).toBe(false);

  enterChapter(100);
  await openLevel('LevelSorrel5_223');
  await sees('LevelTopBar');
  await play(together('girl1', 'girl2'));
  await sees('shareVideo');
  await play(wait(0.8), tap('shareVideo'), wait(0.1));
  await open();
  await play(tap('Button_award'));
  expect(await take()).toEqual([47]);
  // The prize can be taken once; afterwards its node is switched off.
  expect(nodeAt('awardNode')!.active).toBe(false);
});
