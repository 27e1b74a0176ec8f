/*
 * Turns a thing by one finger within a range, and by two fingers that twist it. Moves are given
 * clockwise while a node's angle counts counter-clockwise, so a way of -60 ends at 60.
 */
import { expect, test } from 'vitest';
import { atOnce, drag, hold, type Move, play, turn as turnIt } from '../../engine/testing/play.ts';
import { openThings } from '../testing/things.ts';
import { type Arc, isTurned, turn } from './turn.ts';

test.each<[string, number, number]>([
  ['as far as its finger goes', -60, 60],
  ['no further than its bound', -150, 90],
  ['no further the other way', 60, 330],
])('what has a range turns %s', async (_, way, angle) => {
  const { thing, other, told, tell } = await openThings();
  const within: Arc = [330, 90];
  turn(thing, () => {}, {
    within,
    release: () => tell(isTurned(thing, [angle - 3, angle + 3]) ? 'there' : 'elsewhere'),
  });
  // At angle 0 the other thing is 30 into the 120 degrees from 330 to 90, but 350 past 10, beyond
  // the 340 of the second arc.
  expect([isTurned(other, within), isTurned(other, [10, 350])]).toEqual([true, false]);
  await play(turnIt('thing', way));
  expect(told()).toBe('there');
});

// Drags are given as ways from the start: in the first row the fingers end at [0, 50] and [0,
// -50], a quarter round.
test.each<[string, Move, number]>([
  ['by two fingers that go round each other', atOnce(drag([50, 0], [-50, 50]), drag([-50, 0], [50, -50])), 90],
  ['by one that goes round the other', atOnce(hold([-50, 0], 0.3), drag([50, 0], [-100, 100])), 90],
  ['by no finger alone', drag([50, 0], [-50, 50]), 0],
])('a thing is twisted %s', async (_, move, angle) => {
  const { thing } = await openThings();
  turn(thing, () => {}, { fingers: 2 });
  await play(move);
  expect(thing.angle).toBeCloseTo(angle);
});
