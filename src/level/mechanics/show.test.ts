import { expect, test } from 'vitest';
import { atOnce, drag as dragTo, inTurn, play, tap as tapOn, wait } from '../../engine/testing/play.ts';
import { openThings } from '../testing/things.ts';
import { wrong } from './acts.ts';
import { drag, onto } from './drag.ts';
import { forAWhile } from './show.ts';
import { tap } from './tap.ts';

/** A tap on the other thing starts a show of a second, and the thing is to be dragged there. */
async function openShow() {
  const { thing, other, told, tell, ...rest } = await openThings();
  const show = () =>
    forAWhile(1, () => {
      tell('begins');
      return () => tell('ends');
    });
  tap(other, show);
  drag(thing, onto(other), () => tell('dropped'));
  return { thing, other, told, tell, show, ...rest };
}

test('while something is shown no other show begins and no finger gets through', async () => {
  const { told, show } = await openShow();
  await play(tapOn('other'), tapOn('other'), dragTo('thing', 'other'));
  show();
  expect(told()).toBe('begins');
  await play(wait(1));
  expect(told()).toBe('ends');
  await play(dragTo('thing', 'other'));
  expect(told()).toBe('dropped');
});

test('what was taken before the show and is dropped in it has missed', async () => {
  const { told } = await openShow();
  await play(atOnce(dragTo('thing', 'other', 0.6), inTurn(wait(0.3), tapOn('other'))));
  expect(told()).toBe('begins cross lose');
});

test('when the level is over it stays as it looks, and no show begins any more', async () => {
  const { level, told, show, thing } = await openShow();
  level.hasMoreOpportunitiesPlay = false;
  show();
  wrong(thing);
  await play(wait(1.2));
  show();
  expect(told()).toBe('begins cross lose');
});
