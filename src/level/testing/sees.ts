import { vi } from 'vitest';
import { nodeAt } from '../../engine/scenes.ts';
import { frame } from '../../engine/testing/play.ts';

/** Files come in real time, and on a busy machine they take theirs. */
const PATIENCE = 20_000;
vi.setConfig({ testTimeout: 2 * PATIENCE });

/** Lets the game go on until something is so. */
export async function comes(what: string, isSo: () => unknown) {
  const end = Date.now() + PATIENCE;
  while (!isSo()) {
    if (Date.now() > end) throw new Error(`${what} does not come`);
    await new Promise(resolve => setTimeout(resolve));
    await frame();
  }
}

/** Lets the game go on until this node is to be seen. */
export async function sees(path: string) {
  await comes(path, () => nodeAt(path)?.alive);
  return nodeAt(path)!;
}
