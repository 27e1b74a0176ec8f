/*
 * Checks the table of picture addresses: which screens it has, how many entries they hold, and
 * under which key a level is filed. The tests share the one table, and fileLevel adds keys to it.
 * The test that compares all keys must therefore run before those that file levels.
 */
import { expect, test } from 'vitest';
import { fileLevel, keyOf, ResUtils } from './ResUtils.ts';

/**
 * Null is an object to typeof, so it is asked for separately and counts as a leaf.
 */
const leaves = (table: unknown): unknown[] =>
  typeof table === 'object' && table !== null ? Object.values(table).flatMap(leaves) : [table];

test('every screen finds its pictures', () => {
  expect(Object.keys(ResUtils).sort()).toEqual(
    [
      ...['commentImage', 'startImage', 'startSceneGrowSystem', 'startNoticeImage', 'findEasterEggImage'],
      ...['levelImage', 'levelImageV2', 'levelOrderImageV2', 'levelTopbarImage', 'levelTipsImage'],
      ...['levelTipsCardImage', 'levelStrategyImage', 'levelExchangeImage', 'levelHelpImage'],
      ...['levelHelpByShareImage', 'levelLoseImage', 'levelWinImage'],
    ].sort(),
  );
  const entries = leaves(ResUtils);
  expect(entries).toHaveLength(68);
  // They come from what the screens keep: 2 in startImage, 7 each in levelImageV2 and
  // levelOrderImageV2 (one foreground and two selectors of three), and 1 in each of five others.
  expect(entries.filter(entry => entry === null)).toHaveLength(21);
  const { mainbg, smallbg } = ResUtils.commentImage;
  // The entry in commentImage itself is one of these 4, and likewise one of the 8 below.
  expect(entries.filter(entry => entry === mainbg)).toHaveLength(4);
  expect(entries.filter(entry => entry === smallbg)).toHaveLength(8);
  // The pattern takes what stands between the last slash and the question mark, so an address
  // without a query would fail here.
  const fileNames = ResUtils.levelTopbarImage.addTipsCardInGameArr.map((url: string) => /[^/]+(?=\?)/.exec(url)![0]);
  expect(fileNames).toEqual([
    'add_tipscard_2.png',
    'add_tipscard_2(2).png',
    'add_tipscard_2(3).png',
    'add_tipscard_2(4).png',
  ]);
});

test('a level is filed under its key, an empty sheet too', () => {
  fileLevel('LevelSorrel5_148', { girl: { path: 'a/girl.png', width: 1, height: 1 } });
  // Exactly one slash may stand between the domain and the path.
  expect(ResUtils.levelSorrel5_148.girl).toMatch(/[^/]\/a\/girl\.png$/);
  fileLevel('Level_10', {});
  expect(ResUtils.level_10).toEqual({});
});

// The capital stays only where a single digit from 5 to 8 follows LevelPell, or a 2 follows
// LevelOther, right before the underscore; so LevelPell12_3 loses it.
test.each([
  ['LevelPell8_36', 'LevelPell8_36'],
  ['LevelPell5_102', 'LevelPell5_102'],
  ['LevelPell12_3', 'levelPell12_3'],
  ['LevelOther2_7', 'LevelOther2_7'],
  ['LevelOther1_7', 'levelOther1_7'],
  ['Level_vex3_13', 'level_vex3_13'],
])('%s has the key %s', (level, key) => expect(keyOf(level)).toBe(key));
