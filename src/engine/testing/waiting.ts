import { vi } from 'vitest';
import { deliverArrivals } from '../arrivals.ts';
import { nodeAt, prefabs } from '../scenes.ts';
import { frame } from './play.ts';

/** Files come in real time, and on a busy machine they take theirs: so many milliseconds. */
const PATIENCE = 20_000;
vi.setConfig({ testTimeout: 2 * PATIENCE });

/** Lets the game go on until it is so. */
export async function until(isSo: () => unknown, what = String(isSo)) {
  const end = Date.now() + PATIENCE;
  while (!isSo()) {
    if (Date.now() > end) throw new Error(`This never happens: ${what}`);
    await new Promise(resolve => setTimeout(resolve));
    await frame();
  }
}

/** Lets the game go on until this node is to be seen. */
export async function sees(path: string) {
  await until(() => nodeAt(path)?.alive, `"${path}" is to be seen`);
  return nodeAt(path)!;
}

/** Waits for the files of panels: in the time that they take, a whole visit may pass. */
export async function atHand(...paths: string[]) {
  for (const path of paths) prefabs.ask(path);
  await until(() => paths.every(path => prefabs.at(path)), `${paths} come`);
}

/** Lets so many seconds of the game go by, or fewer if it is so before; tells whether it is. */
export async function within(seconds: number, isSo: () => boolean) {
  for (let left = seconds * 60; left > 0 && !isSo(); left--) await frame();
  return isSo();
}

/** Under the test runner's clock: time passes, and what it brings arrives, while no scene goes on. */
export async function pass(seconds: number) {
  deliverArrivals();
  for (let left = seconds * 1000; left > 0; left -= 100) {
    await vi.advanceTimersByTimeAsync(Math.min(left, 100));
    deliverArrivals();
  }
}
