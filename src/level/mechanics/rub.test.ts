import { expect, test } from 'vitest';
import { node } from '../../engine/plan.ts';
import { atOnce, drag, inTurn, type Move, play, type Way, wait } from '../../engine/testing/play.ts';
import { halt } from '../../engine/timers.ts';
import { openThings, toAndFro } from '../testing/things.ts';
import * as words from '../words.ts';

type Things = Awaited<ReturnType<typeof openThings>>;

/** Lands on the other thing, and goes to and fro over the one that is to be rubbed. */
const rubs = drag('other', [[-200, 0], ...toAndFro(9)], 1.2);
const turnsBack = drag('other', [
  [-200, 0],
  [60, 0],
]);
/** Lands there again and again, and always goes the same way. */
const wipes = inTurn(...Array.from({ length: 7 }, () => inTurn(drag('other', [-300, 0]), wait(0.2))));
const isFirm = ({ other }: Things) => words.press(other, words.wrong);

const isDone = (things: Things) => {
  isFirm(things);
  things.thing.state.isRubOver = true;
};
const isCarriedBelow = ({ thing, other }: Things) => {
  thing.depth = 1;
  words.pull(other);
};
const isCovered = ({ level }: Things) => words.keepTouches(level.node.add(node('cover', { size: [150, 150] })({})));

test.each<[string, (things: Things) => void, Move, string]>([
  ['rubs it', isFirm, rubs, 'rubbed'],
  ['only turns back there', isFirm, turnsBack, ''],
  ['only passes over it', isFirm, drag('other', [-300, 0]), 'click puzzled lose'],
  ['wipes over it again and again', isFirm, wipes, 'click puzzled lose rubbed'],
  ['is one of two', isFirm, atOnce(rubs, drag([0, 300], toAndFro(9), 1.2)), 'click puzzled lose'],
  ['comes when that is done', isDone, rubs, 'click puzzled lose'],
  ['carries something', isCarriedBelow, rubs, ''],
  [
    'pans',
    ({ thing }) => words.pan(thing, { within: () => false }),
    drag([0, 200], [[0, -200], ...toAndFro(9)], 1.2),
    '',
  ],
  ['finds it covered', isCovered, rubs, ''],
  ['is on a panel', () => halt(() => true), rubs, ''],
])('beside what is to be rubbed lands a finger that %s', async (_, prepare, move, says) => {
  const things = await openThings('LevelSorrel17_1');
  const { thing, tell, told } = things;
  words.rub(thing, 6, () => tell('rubbed'), { pulled: () => tell('pulled') });
  prepare(things);
  await play(move);
  halt();
  expect(told()).toBe(says);
});

test('of several things side by side, a finger that lands beside them wipes whatever it comes over', async () => {
  const { thing, other, tell, told } = await openThings('LevelSorrel17_1');
  words.wipe([thing, other], () => tell('gone'), { step: 20 });
  const legs = Array.from({ length: 8 }, (_, leg): Way => [leg % 2 ? -400 : 400, 0]);
  await play(drag([-100, 0], legs, 2));
  expect([told(), thing.state.isRubOver, other.state.isRubOver]).toEqual(['gone gone', true, true]);
});

test('a finger that rests on it trembles, and rubs nothing', async () => {
  const { thing, tell, told } = await openThings('LevelSorrel17_1');
  words.rub(thing, 6, () => tell('rubbed'));
  await play(drag('thing', [[60, 0], ...Array.from({ length: 20 }, (_, step): Way => [step % 2 ? 6 : -6, 0])], 1));
  expect(told()).toBe('');
});
