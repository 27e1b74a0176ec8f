/*
 * Plays passing changes on a level with two things and checks what is left when they end. A show
 * of one second is set going, part of that second is played with waits, and then places, running
 * actions and the told words are compared. Reading the words with told() starts them afresh, so a
 * later expectation holds just what came since. The faces are tested in the same way, without a
 * show.
 */
import { expect, test } from 'vitest';
import { jumpBy } from '../../engine/actions.ts';
import { Sprite } from '../../engine/sprite.ts';
import { drag as dragTo, play, tilt as tiltTo, wait } from '../../engine/testing/play.ts';
import { now, openThings } from '../testing/things.ts';
import { wrong } from './acts.ts';
import { display, displayFor } from './display.ts';
import { drag } from './drag.ts';
import { onto } from './goals.ts';
import { goHome, settle } from './home.ts';
import { standsOnHead, tilt } from './motion.ts';
import { forAWhile } from './show.ts';

/** The other thing jumps away for a second; then it is told that it is back. */
async function openShow() {
  const { other, tell, ...rest } = await openThings();
  const show = () =>
    forAWhile(
      1,
      [other],
      () => other.run(jumpBy(2, 0, 400, 50)),
      () => tell('over'),
    );
  return { other, tell, show, ...rest };
}

test('what happens for a while leaves everything as it was, also what was on its way', async () => {
  const { other, told, show } = await openShow();
  settle(other);
  other.x = 0;
  // The way home has just begun when the show starts, so the resting place 200 is remembered, not
  // the 0 where it stands.
  goHome(other);
  show();
  await play(wait(0.9));
  expect(other.y).toBeGreaterThan(100);
  await play(wait(0.2));
  expect([other.x, other.y, other.running(), told()]).toEqual([200, 0, 0, 'over']);
});

test('it is over as soon as somebody plays on, and the move counts', async () => {
  const { thing, other, tell, told, show } = await openShow();
  drag(thing, onto(other), () => tell('hit'));
  show();
  // The finger lands halfway through the show's second, so 'over' is told before the drop's 'hit'.
  await play(wait(0.5), dragTo('thing', 'other'));
  expect(told()).toBe('over hit');
  tilt(standsOnHead, () => tell(`tilted at ${other.y}`));
  show();
  await play(wait(0.5), tiltTo('head'));
  expect(told()).toBe('over tilted at 0');
});

test('when the level is over it stays as it looks, and no show begins any more', async () => {
  const { level, thing, other, told, show } = await openShow();
  level.hasMoreOpportunitiesPlay = false;
  show();
  await play(wait(0.5));
  // The level is lost after 0.5 of the show's second, so at 1.1 nothing has been put back and
  // 'over' was never told.
  wrong(thing);
  await play(wait(0.6));
  expect(other.y).toBeGreaterThan(100);
  // A jump still under way would count as running and hide whether the second show() began
  // anything.
  other.stop();
  show();
  expect([other.running(), told()]).toEqual([0, 'puzzled lose']);
});

test('a face that is made for a moment gives way to the next one, and the real one comes back', async () => {
  const { level, thing } = await openThings();
  const picture = (path: string) => ({ path, width: 100, height: 100 });
  level.pictures = { calm: picture('calm'), cross: picture('cross'), glad: picture('glad') };
  thing.attach(new Sprite());
  const face = () => thing.get(Sprite)!.picture.split('/').pop();
  const frown = now(() => displayFor(1, thing, 'cross'));
  display(thing, 'calm');
  // The second frown starts at 0.7 and lasts until 1.7, so the face is still cross at 1.4 and calm
  // at 1.8.
  await play(frown, wait(0.7), frown, wait(0.7));
  expect(face()).toBe('cross');
  await play(wait(0.4));
  expect(face()).toBe('calm');
  await play(frown, wait(0.7));
  // The frown's second runs out after this, and must not bring the calm face back over the new
  // one.
  display(thing, 'glad');
  await play(wait(0.4));
  expect(face()).toBe('glad');
});
