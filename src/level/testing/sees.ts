import { nodeAt } from '../../engine/scenes.ts';
import { frame } from '../../engine/testing/play.ts';

/** Panels come in real time: lets the game go on until this one is to be seen. */
export async function sees(path: string) {
  for (const end = Date.now() + 10_000; Date.now() < end; ) {
    await new Promise(resolve => setTimeout(resolve));
    await frame();
    const node = nodeAt(path);
    if (node?.alive) return node;
  }
  throw new Error(`"${path}" does not appear`);
}
