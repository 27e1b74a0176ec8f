/*
 * Runs the real loop on a faked clock and a faked requestAnimationFrame, and judges it by how
 * often it steps and paints and by when timers and touches reach the game. The tests move the
 * clock themselves, so no time passes between two advances. Some swap in a requestAnimationFrame
 * that merely keeps the callback, to fire each picture by hand. Only `painted` is reset before a
 * test; `display` keeps what an earlier one has set.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { wait } from '../actions.ts';
import { arrive } from '../arrivals.ts';
import { Component } from '../component.ts';
import { overTheGame, uncover } from '../frame.ts';
import { node } from '../plan.ts';
import { openWith } from '../testing/scene.ts';
import type { TouchEvent } from '../touches.ts';
import { noteFinger, timeOf } from './fingers.ts';
import { runLoop } from './loop.ts';

class Steps extends Component {
  count = 0;
  update() {
    this.count++;
  }
}

let display = 60;
let painted = 0;

beforeEach(() => {
  vi.useFakeTimers();
  painted = 0;
  vi.stubGlobal('requestAnimationFrame', (frame: (now: number) => void) => {
    // The next multiple of the picture's period. The extra 0.001 makes up for a clock that stands
    // just short of a picture: at 60 Hz and 16.66 ms, 0.9996 + 1.001 gives 2 and so 33.3 ms, where
    // adding 1 alone would give the picture at 16.67 ms a second time.
    const next = Math.floor(performance.now() / (1000 / display) + 1.001) * (1000 / display);
    setTimeout(() => frame(performance.now()), next - performance.now());
  });
});

test.each([30, 60, 75, 144])('the game steps 60 times a second on a display of %i Hz', hertz => {
  display = hertz;
  const steps = openWith(node('box'))('box').attach(new Steps());
  runLoop(() => painted++);
  vi.advanceTimersByTime(2000);
  // Two seconds are 120 steps on every display. A frame paints once if it has stepped at all: at
  // 30 Hz some 60 pictures take two steps each, at 144 Hz many of the 288 take none.
  expect(Math.abs(steps.count - 120)).toBeLessThan(4);
  expect(painted).toBeLessThanOrEqual(Math.min(hertz, 60) * 2 + 3);
});

/**
 * The steps of a finger that goes 5 pixels a 60th of a second, and lifts, on a display that paints so many pictures a second.
 * The browser tells of its moves just before each picture: of all, or only of the last one.
 */
function stepsOn(hertz: number, tellsAll = true) {
  let picture: ((now: number) => void) | undefined;
  vi.stubGlobal('requestAnimationFrame', (frame: typeof picture) => (picture = frame));
  const steps: number[] = [];
  const box = openWith(node('box', { size: [600, 100] }))('box');
  box.on('touchmove', ({ touch }: TouchEvent) => steps.push(Math.round(touch.delta.x)));
  // The 0 marks where the lift came among the steps, so comparing two lists covers that too, while
  // their sum stays the finger's way.
  box.on('touchend', () => steps.push(0));
  const { wake, hurry } = runLoop(() => painted++);
  const begin = performance.now();
  const feed = (kind: 'down' | 'move' | 'up', count: number) => {
    noteFinger({ kind, id: 1, point: { x: 100 + 5 * count, y: 568 }, time: begin + (count * 1000) / 60 });
    wake();
  };
  feed('down', 0);
  const each = 60 / hertz;
  for (let count = each; count <= 60; count += each) {
    vi.advanceTimersByTime(1000 / hertz);
    // At 15 Hz `each` is 4: the first picture is preceded by the moves 1, 2, 3 and 4, or by 4
    // alone. The places between must then be worked out from the times.
    for (let swallowed = tellsAll ? each - 1 : 0; swallowed >= 0; swallowed--) feed('move', count - swallowed);
    const paint = picture;
    // Cleared before the call, since the frame may ask for its successor while it runs; clearing
    // afterwards would throw that one away.
    picture = undefined;
    paint?.(performance.now());
  }
  feed('up', 60);
  hurry();
  return steps;
}

test.each([30, 20, 15])('on a display of %i Hz a finger takes the same steps as on a quick one', hertz => {
  const steps = stepsOn(60);
  expect(steps.reduce((way, step) => way + step)).toBe(300);
  expect(stepsOn(hertz)).toEqual(steps);
  expect(stepsOn(hertz, false)).toEqual(steps);
});

test.each([0, 0.46, 0.48, 0.5])(
  'a finger that has landed %s of the way to a picture is followed in each, though the browser rounds its times',
  part => {
    let picture = (_now: number) => {};
    vi.stubGlobal('requestAnimationFrame', (frame: typeof picture) => (picture = frame));
    openWith(node('box', { size: [600, 100] }))('box').on('touchmove', () => {});
    const { wake } = runLoop(() => painted++);
    picture(performance.now());
    painted = 0;
    // Steps are rounded, so a landing about half way between pictures is the hard case: at 0.5 the
    // first picture comes some 8 ms later, about half a step, and whole milliseconds can tip it to
    // either side. Two of the 60 pictures may go without a step.
    const begin = 10_000 + (part * 1000) / 60;
    vi.advanceTimersByTime(begin - performance.now());
    const feed = (kind: 'down' | 'move', count: number) => {
      noteFinger({ kind, id: 1, point: { x: 100 + 5 * count, y: 568 }, time: performance.now() });
      wake(performance.now());
    };
    feed('down', 0);
    for (let count = 1; count <= 60; count++) {
      vi.advanceTimersByTime(10_000 + (count * 1000) / 60 - performance.now());
      feed('move', count);
      picture(Math.floor(performance.now()));
    }
    expect(painted).toBeGreaterThanOrEqual(58);
  },
);

test.each([
  ['told by a busy machine was then', -900, -900],
  ['of an hour ago was just now', -3_600_000, 0],
  ['of the future was just now', 1_700_000_000_000, 0],
])('a touch %s', (_, stamp, time) => {
  const now = performance.now();
  expect(timeOf({ timeStamp: now + stamp } as Event) - now).toBe(time);
});

test('a stroke of which a busy machine tells all at once is seen on its way, also by a puzzle at rest', () => {
  display = 60;
  const box = openWith(node('box', { size: [600, 100] }))('box');
  const places: number[] = [];
  box.on('touchmove', ({ touch }: TouchEvent) => places.push(Math.round(touch.location.x)));
  const { wake, hurry } = runLoop(() => painted++);
  vi.advanceTimersByTime(5000);
  // Three sixtieths ago. The first wake sets the loop back to the landing, and the others find it
  // awake; `hurry` then sees 50 ms passed and takes three steps, each of which hears of one move.
  const begin = performance.now() - 50;
  for (const [kind, part] of [
    ['down', 0],
    ['move', 1],
    ['move', 2],
    ['move', 3],
    ['up', 3],
  ] as const) {
    const time = begin + (part * 1000) / 60;
    noteFinger({ kind, id: 1, point: { x: 100 + 40 * part, y: 568 }, time });
    wake(time);
  }
  hurry();
  expect(places).toEqual([140, 180, 220]);
});

test('a landing counts from when it was, also if a busy machine tells a game at rest of it later', () => {
  display = 60;
  const landings: number[] = [];
  const box = openWith(node('box', { size: [600, 100] }))('box');
  box.on('touchstart', ({ touch }: TouchEvent) => landings.push(touch.since));
  const { wake, hurry } = runLoop(() => painted++);
  for (const late of [0, 50]) {
    vi.advanceTimersByTime(5000);
    const time = performance.now() - late;
    // As an argument, `wake` runs before `noteFinger`, and for the landing it gives back the
    // landing's own time, so no delay is added on top. The second landing is 5 s after the first,
    // less its 50 ms: 4.95.
    for (const kind of ['down', 'up'] as const)
      noteFinger({ kind, id: 1, point: { x: 100, y: 568 }, time }, wake(time));
    hurry();
  }
  expect(landings[1] - landings[0]).toBeCloseTo(4.95);
});

test('after a pause it goes on where it was', () => {
  display = 60;
  const steps = openWith(node('box'))('box').attach(new Steps());
  runLoop(() => painted++);
  vi.advanceTimersByTime(100);
  const before = steps.count;
  display = 1 / 60;
  // The picture's frame finds thousands of steps owing and takes four at most.
  vi.advanceTimersByTime(60_000);
  expect(steps.count - before).toBeLessThan(10);
});

test('it sleeps while nothing is due, keeps the time, and wakes for what arrives', () => {
  display = 60;
  const box = openWith(node('box'))('box');
  const component = box.attach(new Component());
  let called = 0;
  const { wake } = runLoop(() => painted++);
  component.after(5, () => (called = performance.now()));
  const begin = performance.now();
  vi.advanceTimersByTime(4900);
  expect([painted, called]).toEqual([1, 0]);
  vi.advanceTimersByTime(200);
  expect(Math.abs(called - begin - 5000)).toBeLessThan(40);

  painted = 0;
  vi.advanceTimersByTime(10_000);
  expect(painted).toBe(0);
  arrive(() => box.run(wait(0.5)));
  vi.advanceTimersByTime(10_000);
  expect(Math.abs(painted - 31)).toBeLessThan(3);
  wake();
  vi.advanceTimersByTime(1000);
  expect(painted).toBeLessThan(36);
});

test('below what lies over it the game stands still, whatever comes of that, and then has as much time left as before', async () => {
  const component = openWith(node('box'))('box').attach(new Component());
  runLoop(() => painted++);
  let called = 0;
  component.after(5, () => (called = performance.now()));
  vi.advanceTimersByTime(2000);
  const begin = performance.now();
  const after = (seconds: number, tell: () => void) => setTimeout(tell, seconds * 1000);
  const question = overTheGame(new Promise<string>(tell => after(40, () => tell('yes'))));
  const video = overTheGame(new Promise((_, fail) => after(20, () => fail('lost')))).catch(fault => fault);
  arrive(() => painted++);
  await vi.advanceTimersByTimeAsync(39_000);
  expect(called).toBe(0);
  await vi.advanceTimersByTimeAsync(20_000);
  // Two of the timer's 5 s had gone by when the game was covered, so 3 s are left after the
  // question's 40: 43 s from `begin`. The video's end at 20 s must not set the game going under
  // the question.
  expect(Math.abs(called - begin - 43_000)).toBeLessThan(60);
  expect([await question, await video]).toEqual(['yes', 'lost']);
});

test('an app that never answers holds the game still only until a finger reaches it, unless its card may just be coming', async () => {
  openWith();
  runLoop(() => painted++);
  overTheGame(new Promise(() => {}));
  let heard = false;
  arrive(() => {
    heard = true;
  });
  const isHeardAfter = (milliseconds: number) => {
    vi.advanceTimersByTime(milliseconds);
    uncover();
    vi.advanceTimersByTime(100);
    return heard;
  };
  // The calls run in order on one clock: the finger comes after 4 s, which is too early, and again
  // after 6.1 s, when the game is let go.
  expect([isHeardAfter(4000), isHeardAfter(2000)]).toEqual([false, true]);
});

test('in a hurry it steps at once, also out of its sleep', () => {
  openWith();
  const { hurry } = runLoop(() => painted++);
  vi.advanceTimersByTime(1000);
  let answered = 0;
  // The clock stands still between the two, so the second step is taken ahead of time; it comes
  // because `hurry` asks for at least one.
  for (let touch = 0; touch < 2; touch++) {
    arrive(() => answered++);
    hurry();
  }
  expect(answered).toBe(2);
});

test.each([4, 16, 40])('a finger that stirs every %i ms on a puzzle at rest does not hurry its timers', pause => {
  display = 60;
  const component = openWith(node('box'))('box').attach(new Component());
  runLoop(() => painted++);
  vi.advanceTimersByTime(100);
  let called = 0;
  arrive(() => component.after(1.5, () => (called = performance.now())));
  const begin = performance.now();
  // A stir may wake the loop and bring a step forward. Were that not paid back by later ones, the
  // game's time would outrun the clock and the timer would fire early.
  const stirring = setInterval(() => arrive(() => {}), pause);
  vi.advanceTimersByTime(2000);
  clearInterval(stirring);
  expect(Math.abs(called - begin - 1500)).toBeLessThan(40);
});
