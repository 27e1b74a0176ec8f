import { expect, test } from 'vitest';
import { boxAround, corners } from '../engine/geometry.ts';
import { nodeAt } from '../engine/scenes.ts';
import { keepIn, memoryStore } from '../engine/store.ts';
import { drag, play, tap, wait } from '../engine/testing/play.ts';
import { atHand, sees } from '../engine/testing/waiting.ts';
import { keepInSight } from './keepInSight.ts';
import { openLevel } from './testing/openLevel.ts';

/** What stands there when the result has come to rest. */
async function endOf(name: string, ...moves: Parameters<typeof play>) {
  // The hero has his rank already: no news of him comes first.
  keepIn(memoryStore({ currentHeroIDKey: '1' }));
  await openLevel(name);
  await sees('LevelTopBar');
  await play(...moves);
  await sees('traitFunctionV2Next');
  await play(wait(1));
  return { solved: nodeAt('solved')!.worldBox, card: nodeAt('LevelPlayedResult/container/background/title')!.worldBox };
}

test('the solved picture stays above the result, and a panorama is shown as a whole', async () => {
  const { solved, card } = await endOf('LevelSorrel5_121', drag([0, 200], [-300, 0]), tap('girl3'));
  const everybody = ['girl1', 'girl2', 'girl3', 'hall'].map(name => nodeAt(name)!.worldBox);
  for (const box of [boxAround(everybody.flatMap(corners)), solved]) {
    expect(box.x).toBeGreaterThanOrEqual(0);
    expect(box.x + box.width).toBeLessThanOrEqual(640);
    expect(box.y).toBeGreaterThan(card.y + card.height);
  }
  expect(nodeAt('title')!.opacity).toBe(0);
});

test('the news that come before the result leave it in sight as well', async () => {
  keepIn(memoryStore({ currentHeroIDKey: '1', lastLevel2: '3' }));
  await openLevel('LevelSorrel17_30');
  await atHand('common/GrowSystem/prefab/upgradeHeroPrefab');
  await play(tap('baby'));
  await sees('upgradeHeroPrefab');
  await play(wait(3));
  const { y } = nodeAt('solved')!.worldBox;
  const ribbon = nodeAt('upgradeHeroPrefab/container/paper/title')!.worldBox;
  expect(y).toBeGreaterThan(ribbon.y + ribbon.height);
  await play(tap('ok'));
  await sees('traitFunctionV2Next');
  await play(wait(1));
  expect(nodeAt('solved')!.worldBox.y).toBeCloseTo(y);
});

test('a prompt that was played with belongs to the picture', async () => {
  const { solved } = await endOf('LevelSorrel5_123', tap('title2'));
  const { y, height } = nodeAt('title2')!.worldBox;
  expect(nodeAt('title')!.opacity).toBe(255);
  expect(y + height).toBeLessThanOrEqual(solved.y + solved.height);
});

test('what a window hides takes no room', async () => {
  keepInSight(await openLevel('LevelPell8_9'));
  const [garden, solved] = ['game', 'solved'].map(name => nodeAt(name)!.worldBox);
  expect(garden.height).toBeGreaterThan(1.5 * solved.height);
});
