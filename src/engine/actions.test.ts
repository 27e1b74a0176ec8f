import { expect, test } from 'vitest';
import {
  type Action,
  blink,
  call,
  curveTo,
  fadeTo,
  hide,
  jumpTo,
  moveBy,
  moveTo,
  on,
  remove,
  repeat,
  scaleTo,
  sequence,
  show,
  tintTo,
  together,
  turnBy,
  turnTo,
  wait,
  wobble,
} from './actions.ts';
import { node } from './plan.ts';
import { openScene } from './scenes.ts';
import { frames, openWith } from './testing/scene.ts';

const open = () => openWith(node('box', { at: [10, 20], rotation: 350 }))('box');

test.each<[string, Action, object]>([
  ['a move', moveTo(0.5, 100, -3), { x: 100, y: -3 }],
  ['a turn, never the short way', turnTo(0.5, 10), { rotation: 10 }],
  ['a turn beyond the full circle', turnBy(0.5, 370), { rotation: 720 }],
  ['a jump', jumpTo(0.5, 30, 40, 100, 3), { x: 30, y: 40 }],
  ['a curve', curveTo(0.5, [0, 90], [50, 90], [70, 20]), { x: 70, y: 20 }],
  ['growing', scaleTo(0.5, 2, 3), { scaleX: 2, scaleY: 3 }],
  ['fading', fadeTo(0.5, 0), { opacity: 0 }],
  ['tinting', tintTo(0.5, '#ff8001'), { color: '#ff8001' }],
  ['blinking', blink(0.5, 3), { active: true }],
  ['wobbling', wobble(0.5, 20, 2), { rotation: 350 }],
  ['a shared way', sequence(moveBy(0.1, 1, 1), together(moveBy(0.4, 9, 0), moveBy(0.2, 0, 9))), { x: 20, y: 30 }],
  ['a round trip, five times', repeat(sequence(moveBy(0.05, 7, 0), moveBy(0.05, -7, 1)), 5), { x: 10, y: 25 }],
])('%s ends exactly there after half a second, and then runs no more', (_, action, end) => {
  const node = open();
  node.run(action);
  frames(29);
  expect(node.running()).toBe(1);
  frames(1);
  for (const [key, value] of Object.entries(end)) expect(node[key as 'x'], key).toBe(value);
  expect(node.running()).toBe(0);
});

test('moves that overlap add up; a start is read when its step begins', () => {
  const node = open();
  node.run(moveBy(0.5, 100, 0));
  node.run(moveBy(0.25, 0, 50));
  node.run(moveBy(0.5, -40, 0));
  node.run(sequence(wait(0.5), moveTo(0.5, 0, 0)));
  frames(30);
  expect(node.position).toEqual({ x: expect.closeTo(70), y: expect.closeTo(70) });
  frames(15);
  expect(node.position).toEqual({ x: expect.closeTo(35), y: expect.closeTo(35) });
});

test('steps without a duration all happen in one frame, and time that is left over goes to the next step', () => {
  const node = open();
  const calls: number[] = [];
  const note = () => calls.push(node.x);
  node.run(sequence(call(note), moveTo(0, 1, 1), hide(), call(note), show(), moveBy(0.01, 4, 0), moveBy(0.01, 4, 0)));
  frames(1);
  expect(calls).toEqual([10, 1]);
  expect(node.x).toBeCloseTo(1 + 4 + 4 * (2 / 3));
  node.run(repeat(call(note)), 'endless');
  frames(2);
  expect(calls).toHaveLength(4);
});

test('one tag is stopped without the others; waits count as running', () => {
  const node = open();
  node.run(moveBy(1, 60, 0), 'right');
  node.run(moveBy(1, 0, 60), 'up');
  node.run(wait(9));
  frames(10);
  node.stop('right');
  frames(10);
  expect(node.position).toEqual({ x: expect.closeTo(20), y: expect.closeTo(40) });
  expect([node.running(), node.running('up'), node.running('right')]).toEqual([2, 1, 0]);
  node.stop();
  frames(10);
  expect([node.running(), node.y]).toEqual([0, expect.closeTo(40)]);
});

test('a step that stops its own action is its last, and so is one that fails', () => {
  const node = open();
  node.run(
    repeat(
      sequence(
        moveBy(0.11, 50, 0),
        call(() => node.stop()),
      ),
    ),
  );
  frames(20);
  expect(node.x).toBeCloseTo(60);
  let calls = 0;
  const fail = () => {
    calls++;
    throw new Error('a fault');
  };
  node.run(call(fail));
  expect(() => frames(1)).toThrow('a fault');
  frames(2);
  expect(calls).toBe(1);
});

test('a hidden node acts on, a removed one or one whose scene was left does not', () => {
  const find = openWith(node('box'), node('other'));
  const [box, other] = [find('box'), find('other')];
  let calls = 0;
  box.active = false;
  box.run(sequence(wait(0.1), on(other, moveBy(0.1, 5, 0)), on(other, remove())));
  other.run(repeat(call(() => calls++)));
  frames(13);
  expect([other.x, other.destroyed]).toEqual([5, true]);
  expect(calls).toBeLessThan(14);
  box.run(repeat(call(() => calls++)));
  openScene('test');
  calls = 0;
  frames(3);
  expect(calls).toBe(0);
});
