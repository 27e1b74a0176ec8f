/*
 * Plays the choice of a level by taps and drags, from what the store keeps to the scene that comes
 * up. Each test visits a scene with chosen kept values, plays gestures, and then looks at nodes,
 * notices, the store or the scene's name. Kept values are strings, and unlocked levels are a JSON
 * array. The names of chapter 1 have no suffix: lastLevel2 is its entry, lastLevel2_23 that of
 * chapter 23.
 */
import { expect, test } from 'vitest';
import { chapters, currentStartLevelOrder, enterChapter, levelCountOf } from '../core/chapters.ts';
import { LevelOrders } from '../core/LevelOrder.ts';
import { Label } from '../engine/label.ts';
import { nodeAt, sceneName } from '../engine/scenes.ts';
import { store } from '../engine/store.ts';
import { drag, play, tap, wait } from '../engine/testing/play.ts';
import { until } from '../engine/testing/waiting.ts';
import { stepBack } from '../engine/wayOut.ts';
import { lateVideo } from '../host/quiet.ts';
import { theLevel } from '../level/mechanics/acts.ts';
import { arrive, visit } from './testing/visit.ts';

/**
 * Kept entry for chapter 1: unlocked(1, 2, 5) stores the text [1,2,5].
 */
const unlocked = (...levels: number[]) => ({ lastLevelArrayOf20Range: JSON.stringify(levels) });
/** The films of the chapters after it are ranked. */
const lastOnHub = chapters[chapters.indexOf(100) - 1];
/**
 * Levels are scenes of their own, so this name is what arrive waits for.
 */
const nameOf = (level: number) => LevelOrders.LevelOrder.getLevelClassFileByLevel(level);

test.each([1, 2, 8] as const)('chapter %i lies there in ranges of twenty, three on a page', async chapter => {
  await visit('LevelSelectSceneV2', { chapter });
  // A page holds one layout node, hence children[0]; the cards are the children of that.
  const pages = nodeAt('groups/view/content')!.children.map(page => page.children[0].children);
  // Just the last page may be short: seven ranges make pages of 3, 3 and 1.
  expect(pages.slice(0, -1).filter(page => page.length !== 3)).toEqual([]);
  const shown = pages.flat().map(card => card.named('describe')!.get(Label)!.text);
  const ranges: string[] = [];
  // With 50 levels, first would be 1, 21 and 41, and the last text would end at 50, not 60.
  for (let first = 1; first <= levelCountOf(chapter); first += 20)
    ranges.push(`第 ${first} ~ ${Math.min(first + 19, levelCountOf(chapter))} 关`);
  expect(shown).toEqual(ranges);
});

test('the level that was played last is in view', async () => {
  // 138 stands in range 7 (121 ~ 140), on page floor(6 / 3) = 2 of the cards, and there on page
  // floor(17 / 16) = 1 of the tiles, both counted from 0. Level 121 is kept as well because a
  // range opens by its first level.
  const kept = { lastLevel2: '300', currentLevel2: '138', ...unlocked(1, 121, 138) };
  await visit('LevelSelectSceneV2', { kept });
  await play(tap('range_7'), wait(0.1), tap('level_138'));
  await arrive(nameOf(138));
});

test('only unlocked levels can be entered', async () => {
  // Neither a last level of 3 nor the open level 5 opens level 3: it has to be in the array
  // itself.
  const notices = await visit('LevelSelectSceneV2', { kept: { lastLevel2: '3', ...unlocked(1, 2, 5) } });
  await play(tap('range_1'), tap('level_3'), wait(0.1));
  expect([sceneName(), ...notices]).toEqual(['LevelSelectSceneV2', '通过前一关就能解锁']);
  await play(tap('level_2'));
  await arrive(nameOf(2));
});

// The next chapter still hides on the hub, or was found there, or has its films ranked. In the
// first case the current chapter stays 23, as there is nothing to enter yet.
test.each([
  { chapter: 23, says: '最后一关过啦！「金銮殿」藏在首页', leads: 'StartScene', to: 23 },
  { chapter: 23, found: '1', says: '最后一关过啦！去玩「金銮殿」', leads: 'LevelSelectSceneV2', to: 24 },
  { chapter: lastOnHub, says: '最后一关过啦！去视频专区玩「单身的你」', leads: 'LevelOrderSelectSceneV2', to: 100 },
] as const)(
  'after the last level of a chapter a line says where the game goes on, and leads there: $says',
  async ({ chapter, found = '', says, leads, to }) => {
    // A last level one above the count means that the whole chapter is won.
    const kept = {
      [`lastLevel2_${chapter}`]: `${levelCountOf(chapter) + 1}`,
      'StartScene.btnLevelOrder24Active': found,
    };
    await visit('LevelSelectSceneV2', { chapter, kept });
    expect(nodeAt('farewell')!.getBelow(Label)!.text).toBe(says);
    await play(tap('farewell'));
    await until(() => sceneName() === leads && currentStartLevelOrder === to);
  },
);

test('before that there is none', async () => {
  await visit('LevelSelectSceneV2', { chapter: 23, kept: { lastLevel2_23: '10' } });
  expect(nodeAt('farewell')!.active).toBe(false);
});

test('a win unlocks the next level', async () => {
  await visit(nameOf(3)!, { kept: { lastLevel2: '3', currentLevel2: '2', ...unlocked(1, 2, 3) } });
  // The win adds 4 behind the levels that were already there.
  theLevel().win();
  expect(JSON.parse(store.getItem('lastLevelArrayOf20Range')!)).toEqual([1, 2, 3, 4]);
});

test.each([
  { video: 'watched', opens: true, said: [] },
  { video: 'left early', opens: false, said: [] },
  { video: 'none ready', opens: false, said: ['暂无广告'] },
] as const)('a locked range costs a video: $video', async ({ video, opens, said }) => {
  const notices = await visit('LevelSelectSceneV2', { video });
  await play(tap('range_2'), wait(0.1));
  // Without the video there is no node for level 21, and no array has been written.
  expect([nodeAt('level_21')?.alive ?? false, store.getItem('lastLevelArrayOf20Range') !== null, notices]).toEqual([
    opens,
    opens,
    said,
  ]);
  if (!opens) return;
  // The video unlocks only the first level of the range, so a tap on 22 leads nowhere while 21 can
  // be entered.
  await play(tap('level_22'), wait(0.1));
  expect(sceneName()).toBe('LevelSelectSceneV2');
  await play(tap('level_21'));
  await arrive(nameOf(21));
});

test('a video that comes when the player has gone on opens the range all the same', async () => {
  const { adKit, come } = lateVideo();
  const notices = await visit('LevelSelectSceneV2', { host: { adKit }, chapter: 2 });
  await play(tap('range_2'), tap('backBtn-smartAuto'));
  await arrive('StartScene');
  // Another chapter is current by the time the reward comes. Level 21 must still go to chapter 2,
  // where the range was tapped, and chapter 1 must get no entry.
  enterChapter(1);
  come();
  await play(wait(0.1));
  expect([store.getItem('lastLevelArrayOf20Range2'), store.getItem('lastLevelArrayOf20Range'), notices]).toEqual([
    '[1,21]',
    null,
    ['已解锁第 21 ~ 40 关'],
  ]);
});

test('who comes back from a range finds the page that he has turned to', async () => {
  await visit('LevelSelectSceneV2', { video: 'watched' });
  // The drag turns to ranges 4 to 6. After the way back, range_5 has to be there without a second
  // drag.
  await play(drag('range_1', [-400, 0]), wait(1), tap('range_5'), wait(0.1), tap('backBtn-smartAuto'), wait(0.5));
  await play(tap('range_5'), wait(0.1));
  expect(nodeAt('level_81')!.alive).toBe(true);
});

test('a range begins with its first page, whatever was looked at before', async () => {
  await visit('LevelSelectSceneV2', { kept: { currentLevel2: '364', ...unlocked(1, 341, 361, 364) } });
  await play(tap('range_19'), wait(0.1), tap('backBtn-smartAuto'), drag('range_19', [400, 0]), wait(1));
  // The last level, 364, lies beyond the end of range 18 (341 ~ 360), so its tiles begin at the
  // first page. The drag then leaves the levels view on its second page.
  await play(tap('range_18'), wait(0.1), drag('level_350', [-400, 0]), wait(1));
  await play(tap('backBtn-smartAuto'), drag('range_18', [-400, 0]), wait(1));
  // In range 19, 364 is the fourth tile (364 - 361 = 3) and so on the first page, wherever the
  // view stood before.
  await play(tap('range_19'), wait(0.1), tap('level_364'));
  await arrive(nameOf(364));
});

test('one step back at a time leads from a panel in a level to the hub', async () => {
  await visit(nameOf(1)!);
  await until(() => nodeAt('showButton-forLevelScene')?.alive && nodeAt('LevelTopBar'));
  await play(tap('showButton-forLevelScene'), wait(0.3));
  // Each step undoes one thing: the cards, then the level, then the selection. On the hub nothing
  // is left, and stepBack gives false.
  stepBack();
  await play(wait(0.3));
  expect([sceneName(), nodeAt('LevelTipsCards/container')!.active]).toEqual([nameOf(1), false]);
  stepBack();
  await arrive('LevelSelectSceneV2');
  stepBack();
  await arrive('StartScene');
  expect(stepBack()).toBe(false);
});

test('the way back leads to the ranges, and then to the hub', async () => {
  await visit('LevelSelectSceneV2');
  // The first tap back only swaps the levels for the groups within the same scene; the second one
  // leaves it.
  await play(tap('range_1'), wait(0.1), tap('backBtn-smartAuto'), wait(0.1));
  expect([sceneName(), nodeAt('groups')!.active]).toEqual(['LevelSelectSceneV2', true]);
  await play(tap('backBtn-smartAuto'));
  await arrive('StartScene');
});
