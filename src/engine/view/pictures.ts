import { giveUpAfter } from '../giveUp.ts';
import type { Texture } from '../machine.ts';
import { DENSITY } from './canvas.ts';

/** Seconds after which a picture counts as lost. */
export const PATIENCE = 20;

declare global {
  /** What the page has asked for before the game was there, by its address. */
  var firstPictures: Map<string, Promise<ImageBitmap>> | undefined;
  /** Asks for what it has packed for the moment after. */
  var nextPictures: (() => [address: string, bitmap: Promise<ImageBitmap>][]) | undefined;
}

/** Whoever asks for it again, for it has failed or was dropped, has it fetched anew. */
function takeFirst(url: string) {
  const bitmap = globalThis.firstPictures?.get(url);
  globalThis.firstPictures?.delete(url);
  return bitmap;
}

/** Gives the addresses of what is now on its way. */
export function fetchNextPictures() {
  const next = globalThis.nextPictures?.() ?? [];
  for (const [address, bitmap] of next) globalThis.firstPictures!.set(address, bitmap);
  return next.map(([address]) => address);
}

async function fetched(url: string) {
  const answer = await fetch(url, { signal: giveUpAfter(PATIENCE) });
  if (!answer.ok) throw new Error(`${url}: ${answer.status}`);
  return createImageBitmap(await answer.blob());
}

/** Fetched and decoded beside the game, so that no frame waits for it. */
export async function picture(url: string): Promise<Texture> {
  const bitmap = await (takeFirst(url) ?? fetched(url));
  return { width: bitmap.width / DENSITY, height: bitmap.height / DENSITY, bitmap, drop: () => bitmap.close() };
}
