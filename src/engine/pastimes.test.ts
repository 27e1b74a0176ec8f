/*
 * Watches nodes turn, frame by frame, to check how pastimes share their turns. `mill` makes a node
 * that turns to 90 degrees in a second, and `watch` sets finished ones back to 0 so that they can
 * turn again. The queue and its clock outlast a test, so none relies on the frame of a first turn.
 */
import { expect, test, vi } from 'vitest';
import { turnTo } from './actions.ts';
import { restingTime } from './frame.ts';
import { machine } from './machine.ts';
import { panel } from './panel.ts';
import { Pastime } from './pastimes.ts';
import { node } from './plan.ts';
import { meanwhile } from './testing/meanwhile.ts';
import { frames, openWith } from './testing/scene.ts';

const mill = (name: string, x: number) =>
  node(name, { at: [x, 0], size: [50, 50], with: () => [new Pastime(() => turnTo(1, 90))] });

/** Lets so many seconds pass; gives how often each of them has begun to turn, and how many have moved at a time. */
function watch(seconds: number, find: ReturnType<typeof openWith>, ...names: string[]) {
  const mills = names.map(find);
  const turns = names.map(() => 0);
  let atOnce = 0;
  for (let left = seconds * 60; left > 0; left--) {
    // Set back before the rotations are noted, or this jump would pass for a movement.
    for (const each of mills) if (each.rotation === 90) each.rotation = 0;
    const before = mills.map(({ rotation }) => rotation);
    frames(1);
    const moved = mills.filter(({ rotation }, index) => rotation !== before[index]);
    // Only a step away from 0 begins a turn. When nothing moved, the index is -1 and nothing is
    // counted.
    if (before[mills.indexOf(moved[0])] === 0) turns[mills.indexOf(moved[0])]++;
    atOnce = Math.max(atOnce, moved.length);
  }
  return { turns, atOnce };
}

test('one thing moves at a time, for ever', () => {
  const find = openWith(mill('red', 0), mill('green', 200), mill('blue', 400));
  frames(2);
  // A turn takes about a second and the pause two: some 20 turns in all, six or seven for each
  // mill.
  const { turns, atOnce } = watch(60, find, 'red', 'green', 'blue');
  expect([Math.min(...turns) > 4, Math.max(...turns) - Math.min(...turns) < 2, atOnce]).toEqual([true, true, 1]);
});

test('a panel keeps still what it covers, and who wants less motion has rest', () => {
  const find = openWith(mill('behind', 0), panel('panel', {}, mill('before', 200)));
  frames(20);
  const { turns } = watch(20, find, 'behind', 'before');
  expect([turns[0], turns[1] > 3]).toEqual([0, true]);
  meanwhile(machine, { isCalm: true });
  // Calm only keeps new turns from starting; one under way needs time to finish.
  frames(120);
  expect(watch(20, find, 'behind', 'before').turns).toEqual([0, 0]);
});

test('what is hidden half-way has come to its end, and the game sleeps when nothing is left to move', () => {
  const find = openWith(mill('red', 0));
  while (!find('red').rotation) frames(1);
  find('red').active = false;
  expect([find('red').rotation, restingTime()]).toEqual([90, Number.POSITIVE_INFINITY]);
});

test('one that fails is no reason to stay awake', () => {
  const fail = vi.fn(() => {
    throw new Error('no');
  });
  openWith(node('broken', { with: () => [new Pastime(fail)] }));
  // Ten seconds, with a pause of two after each failure, leave room for about five tries, not 600.
  for (let left = 600; left > 0; left--)
    try {
      frames(1);
    } catch {}
  expect([fail.mock.calls.length < 6, restingTime() > 0]).toEqual([true, true]);
});
