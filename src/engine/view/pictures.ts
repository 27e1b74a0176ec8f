import type { Texture } from '../machine.ts';
import { DENSITY } from './canvas.ts';

/** Milliseconds after which a picture counts as lost. */
export const PATIENCE = 20_000;

declare global {
  /** What the page has asked for before the game was there, by its address; without a picture where that has failed. */
  var firstPictures: Record<string, Promise<ImageBitmap | undefined>> | undefined;
}

async function fetched(url: string) {
  const answer = await fetch(url, { signal: AbortSignal.timeout(PATIENCE) });
  if (!answer.ok) throw new Error(`${url}: ${answer.status}`);
  return createImageBitmap(await answer.blob());
}

/** Fetched and decoded beside the game, so that no frame waits for it. */
export async function picture(url: string): Promise<Texture> {
  const bitmap = (await globalThis.firstPictures?.[url]) ?? (await fetched(url));
  return { width: bitmap.width / DENSITY, height: bitmap.height / DENSITY, bitmap };
}
