/*
 * Checks when motion is asked for and which readings reach the game, with a bare EventTarget in
 * place of the page. Each test imports the browser modules only after the globals are stubbed, and
 * then plays the browser by dispatching events.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { events } from '../events.ts';
import { quietMachine, runOn } from '../machine.ts';
import { deliverMotion, listenToMotion, type Reading } from '../motion.ts';

let page: EventTarget;

beforeEach(() => {
  page = new EventTarget();
  vi.stubGlobal('navigator', { vendor: 'Apple Computer, Inc.' });
  // The key listener tests its targets with `instanceof`, which throws if these names are missing.
  // No target here is one of them, so every key counts.
  for (const name of ['HTMLInputElement', 'HTMLTextAreaElement']) vi.stubGlobal(name, class {});
  for (const name of ['addEventListener', 'removeEventListener'] as const) vi.stubGlobal(name, page[name].bind(page));
});

test('an iPhone asks for its motion once, before any puzzle wants it: at the first touch that may ask', async () => {
  const requestPermission = vi.fn().mockRejectedValueOnce(new Error('it moved')).mockResolvedValue('granted');
  vi.stubGlobal('DeviceMotionEvent', { requestPermission });
  const { motionSense } = await import('./motion.ts');
  motionSense(() => {});
  // How often it has been asked in all: the first request fails, so the second touch asks again;
  // once granted, further touches don't.
  for (const asked of [1, 2, 2, 2]) {
    page.dispatchEvent(new Event('touchend'));
    await new Promise(resolve => setTimeout(resolve));
    expect(requestPermission).toHaveBeenCalledTimes(asked);
  }
});

test('what the sensor has told before counts no more when it is switched on; a key goes before it', async () => {
  vi.useFakeTimers();
  const { listenToKeys } = await import('./keys.ts');
  const { motionSense } = await import('./motion.ts');
  listenToKeys();
  let heard: Reading[] = [];
  events.on('deviceMotion', reading => heard.push(reading));
  runOn({ ...quietMachine, senseMotion: motionSense(deliverMotion) });
  const tell = (name: string, more: object) => page.dispatchEvent(Object.assign(new Event(name), more));
  const lie = (x: number) => tell('devicemotion', { accelerationIncludingGravity: { x: x * 9.81, y: 0, z: 0 } });
  const sides = () => {
    heard = [];
    vi.advanceTimersByTime(1000);
    return heard.map(({ x }) => Math.round(x));
  };

  listenToMotion(true);
  lie(1);
  expect(new Set(sides())).toEqual(new Set([1]));
  listenToMotion(false);
  listenToMotion(true);
  // Nothing is heard until the sensor tells anew; a reading kept from before would show up here as
  // 1.
  expect(sides()).toEqual([]);

  lie(1);
  tell('keydown', { code: 'ArrowLeft' });
  expect(sides().pop()).toBe(-1);
  tell('keyup', { code: 'ArrowLeft' });
  // The sensor has told nothing since the key went down: its last reading was kept and counts
  // again.
  expect(sides().pop()).toBe(1);
  listenToMotion(false);
});
