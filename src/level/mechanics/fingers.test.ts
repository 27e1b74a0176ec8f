import { expect, test } from 'vitest';
import type { Node } from '../../engine/node.ts';
import {
  atOnce,
  drag as dragTo,
  inTurn,
  type Move,
  play,
  hold as press,
  tap,
  type Way,
  wait,
} from '../../engine/testing/play.ts';
import { now, openThings, strokes } from '../testing/things.ts';
import { wrong } from './acts.ts';
import { drag } from './drag.ts';
import { onto } from './goals.ts';
import { hold } from './hold.ts';
import { rub, wipe } from './rub.ts';
import { grip, gripTogether } from './together.ts';
import { swipe } from './ways.ts';

/** What is wired to the thing, and what one finger does there. */
const gestures: Record<string, [wire: (thing: Node, other: Node, done: () => void) => unknown, move: Move]> = {
  dragged: [(thing, other, done) => drag(thing, onto(other), done), dragTo('thing', 'other', 0.6)],
  'pressed for long': [(thing, _, done) => hold(thing, 0.6, done), press('thing', 0.7)],
  rubbed: [(thing, _, done) => rub(thing, 10, done, { tap: done }), strokes(10)],
  'wiped away': [(thing, _, done) => wipe(thing, done, { step: 10, tap: done }), strokes(10)],
  swiped: [(thing, _, done) => swipe(thing, 'right', done, { tap: done }), dragTo('thing', [90, 0], 0.6)],
};

/** What another one does there. */
const others: Record<string, (move: Move) => Move> = {
  'taps there': move => atOnce(move, inTurn(wait(0.2), tap('thing'))),
  'brushes it': move => atOnce(move, inTurn(wait(0.2), dragTo('thing', [30, 0], 0.1))),
  'does the same beside it': move => atOnce(move, inTurn(wait(0.05), move)),
  'was there first, and leaves': move => atOnce(press('thing', 0.2), inTurn(wait(0.1), move)),
  'has rested there before': move => atOnce(press('thing', 0.9), inTurn(wait(0.1), move)),
};

test.each(Object.keys(gestures).flatMap(gesture => Object.keys(others).map(other => [gesture, other])))(
  'what is %s by one finger is so once, though another one %s',
  async (gesture, other) => {
    const { thing, other: target, told, tell } = await openThings();
    const [wire, move] = gestures[gesture];
    wire(thing, target, () => tell('done'));
    await play(others[other](move), wait(0.1));
    expect(told()).toBe('done');
  },
);

test('whoever has brought a thing to its place may wait there, though another finger lands on it', async () => {
  const { thing, other, told, tell } = await openThings();
  drag(thing, onto(other), () => tell('hit'), { tap: () => tell('tap') });
  const rest: Way = [0, 0];
  const brought = dragTo('thing', ['other', rest, rest, rest], 2);
  await play(atOnce(brought, inTurn(wait(1.8), press('thing', 0.5))), wait(0.1));
  expect(told()).toBe('hit');
});

test('a thumb that has slid a little while it lies on the ground keeps no other finger from rubbing there', async () => {
  const { thing, told, tell } = await openThings();
  rub(thing, 10, () => tell('done'));
  await play(atOnce(dragTo('thing', [[20, 0], ...Array<Way>(9).fill([0, 0])], 3), inTurn(wait(1.6), strokes(10))));
  expect(told()).toBe('done');
});

test('what is gripped stays so while a second finger comes and goes', async () => {
  const { thing, told, tell } = await openThings();
  const isGripped = grip(thing, () => tell('let go'));
  const tellGrip = now(() => tell(`${isGripped()}`));
  await play(atOnce(press('thing', 0.5), inTurn(wait(0.1), tap('thing'), tellGrip)));
  expect(told()).toBe('true let go');
});

test.each([
  ['is half of the right move', false, 'lose'],
  ['is wrong where two solve nothing either', true, 'puzzled lose'],
])('one of two things that are to be held at once, taken alone, %s', async (_, secret, expected) => {
  const { thing, other, told } = await openThings();
  gripTogether([thing, other], () => {}, { letGo: wrong, secret });
  await play(tap('thing'));
  expect(told()).toBe(expected);
});
