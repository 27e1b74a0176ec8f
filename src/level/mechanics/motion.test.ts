import { expect, test } from 'vitest';
import { standStill } from '../../engine/frame.ts';
import { inTurn, play, shake, tilt, wait } from '../../engine/testing/play.ts';
import { LevelPlayedResultType } from '../LevelPlayedResultType.ts';
import { openLevel } from '../testing/openLevel.ts';

type Side = Parameters<typeof tilt>[0];
const stay = (side: Side, seconds: number) => inTurn(...Array.from({ length: 2 * seconds }, () => tilt(side)));

test.each<[level: string, side: Side]>([
  ['LevelPell8_6', 'left'],
  ['LevelSorrel7_3', 'right'],
  ['LevelSorrel17_92', 'head'],
])('in %s a phone that stays on the wrong side was tilted once', async (name, side) => {
  const level = await openLevel(name);
  await play(stay(side, 15), wait(1.5));
  expect(level.loseTime).toBe(1);
  await play(stay('upright', 1), stay(side, 15), wait(1.5));
  expect(level.loseTime).toBe(2);
});

test.each([
  ['LevelPell8_42', tilt('right')],
  ['LevelPell5_118', shake()],
])('what the phone does while something covers %s is no move', async (name, move) => {
  const level = await openLevel(name);
  const goOn = standStill();
  await play(move);
  goOn();
  await play(wait(3));
  expect([level.loseTime, level.playedResultType]).toEqual([0, LevelPlayedResultType.Playing]);
});
