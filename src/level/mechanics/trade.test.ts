/*
 * Drags one thing onto another and onto empty ground, and checks after each way home where both
 * lie and what was told.
 */
import { expect, test } from 'vitest';
import { drag, play, wait } from '../../engine/testing/play.ts';
import { openThings } from '../testing/things.ts';
import { once } from './acts.ts';
import { trade } from './trade.ts';

test('two things trade places, and again; a drop elsewhere is a miss', async () => {
  const { thing, other, told, tell } = await openThings();
  trade(
    [thing, other],
    once(
      () => tell('first'),
      () => tell('second'),
    ),
  );
  const places = () => [thing.x, other.x];
  // The way home takes 0.2 seconds by default, so 0.3 lets both arrive before their places are
  // read.
  await play(drag('thing', 'other'), wait(0.3));
  expect([places(), told()]).toEqual([[200, 0], 'first']);
  await play(drag('thing', [0, 200]), wait(0.3));
  expect([places(), told()]).toEqual([[200, 0], 'puzzled lose']);
  await play(drag('thing', 'other'), wait(0.3), drag('thing', 'other'));
  expect(told()).toBe('second');
});
