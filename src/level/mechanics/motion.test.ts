import { expect, test } from 'vitest';
import { overTheGame } from '../../engine/frame.ts';
import { feedMotion } from '../../engine/motion.ts';
import { inTurn, play, shake, tap, tilt, wait } from '../../engine/testing/play.ts';
import { LevelPlayedResultType } from '../LevelPlayedResultType.ts';
import { openLevel } from '../testing/openLevel.ts';
import { now, openThings } from '../testing/things.ts';
import { liesRight, tilt as whenTilted } from './motion.ts';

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
  ['LevelPell8_12', tap('boy')],
])('what is done while something covers %s is no move', async (name, move) => {
  const level = await openLevel(name);
  await overTheGame(play(move));
  await play(wait(3));
  expect([level.loseTime, level.playedResultType]).toEqual([0, LevelPlayedResultType.Playing]);
});

test('a phone that lies otherwise in the end has to lie down anew, and does so once', async () => {
  const { told, tell } = await openThings();
  whenTilted(liesRight, () => tell('lies'), 1);
  await play(tilt('right'), tilt('left'), wait(0.6), tilt('right'), wait(0.3));
  expect(told()).toBe('');
  await play(wait(0.3));
  expect(told()).toBe('lies');
  await play(tilt('left'), tilt('right'), wait(1));
  expect(told()).toBe('');
});

test('a phone may sway before it lies still', async () => {
  const { told, tell } = await openThings();
  whenTilted(liesRight, () => tell('lies'), 1);
  const sway = now(() => feedMotion({ x: 0, y: -1, z: 0 }));
  await play(tilt('right'), sway, wait(0.1), tilt('right'));
  expect(told()).toBe('lies');
});
