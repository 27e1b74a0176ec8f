/*
 * Runs the recorder manager, and the button that uses it, with fake timers and quiet recorders.
 * The manager changes its state when the recorder's events come, not when it is asked, so tests
 * let time pass, if only 0 seconds, before they look. That state belongs to the module and
 * outlives a test, which is why tests end the films they began.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { node } from '../engine/plan.ts';
import { keepIn, memoryStore } from '../engine/store.ts';
import { openWith } from '../engine/testing/scene.ts';
import { pass } from '../engine/testing/waiting.ts';
import { type Recorder, useHost } from '../host/host.ts';
import { quietHost, quietRecorder } from '../host/quiet.ts';
import { VideoRecorderButton } from './VideoRecorderButton.ts';
import { VideoRecorderManager as recorder } from './VideoRecorderManager.ts';

/**
 * Films the given stretches, in seconds, with pauses of 10 seconds between them that must not
 * count.
 */
async function film(...stretches: number[]) {
  recorder.start();
  for (const [index, seconds] of stretches.entries()) {
    if (index) {
      recorder.pause();
      // The second pause finds no open stretch, so it adds nothing to the length.
      recorder.pause();
      await pass(10);
      recorder.resume();
    }
    await pass(seconds);
  }
  recorder.stop();
  await pass(0);
}

beforeEach(() => {
  vi.useFakeTimers();
  for (const how of ['log', 'warn'] as const) vi.spyOn(console, how).mockImplementation(() => {});
  useHost(quietHost());
});

// The limit itself is too short: 4000 is not more than 4000, but 4001 is. Two stretches add up,
// 3000 + 2000.
test.each([
  [[4], 4000, false],
  [[4.001], 4001, true],
  [[3, 2], 5000, true],
])('a film of %j seconds lasts %i ms', async (stretches, length, shareable) => {
  await film(...stretches);
  expect(recorder.getLastVideoTimeLength()).toBe(length);
  expect(recorder.canShareLastVideo()).toBe(shareable);
});

test('whoever sets the clock makes no film longer', async () => {
  recorder.start();
  await pass(1);
  // Lengths are taken from performance.now(), which a changed system clock doesn't move.
  vi.setSystemTime(Date.now() + 3_600_000);
  recorder.stop();
  await pass(0);
  expect(recorder.getLastVideoTimeLength()).toBe(1000);
});

test('a film that came to nothing is no film', async () => {
  const host = quietRecorder();
  // Five seconds are filmed, but the stop event names no file, so the length is booked as 0.
  const onStop: typeof host.onStop = listener => host.onStop(() => listener({ videoPath: '' }));
  useHost(quietHost({ recorder: { ...host, onStop } }));
  await film(5);
  expect([recorder.getLastVideoTimeLength(), recorder.canShareLastVideo()]).toEqual([0, false]);
});

test('each film can be shared once', async () => {
  await film(5);
  expect(recorder.isLastVideoShared()).toBe(false);
  recorder.sharedLastVideo();
  // What another tab films changes nothing.
  keepIn(memoryStore());
  expect(recorder.isLastVideoShared()).toBe(true);
  await film(5);
  expect(recorder.isLastVideoShared()).toBe(false);
});

test('a restart ends the running film first, and keeps its options for the next', async () => {
  const machine = quietRecorder();
  const start = vi.spyOn(machine, 'start');
  useHost(quietHost({ recorder: machine }));
  // Nothing is running, so the film starts at once and the delay of 2 is not used.
  recorder.restart(2, { duration: 30 });
  expect(start).toHaveBeenLastCalledWith({ duration: 30 });
  await pass(5);

  // Now a film is running: it is stopped, and the next begins 2 seconds after its stop event.
  // Without options it gets the default duration of 120.
  recorder.restart(2);
  await pass(1.9);
  expect(recorder.isOnRunning()).toBe(false);
  expect(recorder.getLastVideoTimeLength()).toBe(5000);
  await pass(0.1);
  await pass(0);
  expect(start).toHaveBeenLastCalledWith({ duration: 120 });
  expect(recorder.isOnRunning()).toBe(true);
  recorder.stop();
  await pass(0);
});

/** A level's bar, as far as the films go. */
function openBar() {
  const button = new VideoRecorderButton();
  const find = openWith(node('bar', { with: () => [button] }, node('film', {}, node('filming'))));
  return { button, camera: find('film') };
}

/**
 * Booking onError puts the manager's listener into complain, and start then calls it at once. The
 * button must therefore note the player's wish before it starts the recorder.
 */
const refusing: Recorder = { ...quietRecorder(), onError: tell => void (complain = tell), start: () => complain('no') };
let complain = (_error: unknown) => {};

test.each([
  ['films', {}, true, ['开始录屏']],
  ['refuses to', { recorder: refusing }, true, ['没能开始录屏']],
  ["can't", { recorder: undefined }, false, []],
  ['shares no films', { kind: 'kwai' }, false, []],
] as const)(
  'who asks for a film is told that it has begun only if it has: the host %s',
  async (_, parts, hasCamera, told) => {
    const toast = vi.fn();
    useHost(quietHost({ ...parts, toast }));
    const { button, camera } = openBar();
    button.onClickRecord();
    await pass(0);
    expect([camera.active, toast.mock.calls.map(([words]) => words)]).toEqual([hasCamera, told]);
    // Another scene removes the button, which ends its film before the next case.
    openWith();
    await pass(0);
  },
);

test('who leaves a level is not filmed any more, however soon that is', async () => {
  const visit = () => openBar().button.startRecord();
  visit();
  // The player leaves before the start event has come. The button remembers its wish to film, not
  // the running state, and so still stops the recorder.
  openWith();
  await pass(1);
  expect(recorder.isOnRunning()).toBe(false);

  visit();
  await pass(5);
  expect(recorder.isOnRunning()).toBe(true);
  // If the old film is still ending, the new one waits in the manager's next; leaving calls
  // stop(), which clears it.
  visit();
  openWith();
  await pass(1);
  expect(recorder.isOnRunning()).toBe(false);
});

test('the books are done once, and before anyone else hears', async () => {
  const heard: unknown[] = [];
  recorder.onStop(() => heard.push(recorder.isOnRunning()));
  recorder.onPause(({ firstTime }) => heard.push(firstTime));
  await film(1, 1);
  // Two pauses give true, then false; a pause booked twice would give false at once. The stop
  // listener already finds running false.
  expect(heard).toEqual([true, false, false]);
});

test('without a recorder nothing runs and nothing can be shared', async () => {
  await film(1);
  useHost(quietHost({ recorder: undefined }));
  // The manager merely logs these calls, so the last length stays at 1000, below the limit.
  await film(10);
  expect(recorder.isOnRunning()).toBe(false);
  expect(recorder.canShareLastVideo()).toBe(false);
});
