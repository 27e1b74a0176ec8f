import { giveUpAfter } from '../giveUp.ts';
import type { Texture } from '../machine.ts';
import { DENSITY } from './canvas.ts';

/** Seconds after which a picture counts as lost. */
const PATIENCE = 20;
/** Seconds after which it is asked for once more: what hangs is overtaken, what is only slow still comes. */
const DOUBT = 6;

declare global {
  /** What the built page has asked for before the game was there, by its address: nothing if it didn't come. */
  var packedPictures: Map<string, Promise<ImageBitmap | undefined>> | undefined;
  /** Decodes them, some at once, and the others when it hears that the first screen is painted. */
  var unpacker: Worker | undefined;
}

/** Whoever asks for it again, for it was dropped, has it fetched anew. */
function takePacked(url: string) {
  const bitmap = globalThis.packedPictures?.get(url);
  globalThis.packedPictures?.delete(url);
  const tooLate = () => new Promise<undefined>(resolve => setTimeout(resolve, DOUBT * 1000));
  return bitmap && Promise.race([bitmap, tooLate()]);
}

/** Gives the addresses of what is now on its way. */
export function unpackTheRest() {
  globalThis.unpacker?.postMessage('painted');
  return globalThis.packedPictures?.keys() ?? [];
}

const ask = (url: string, cache?: RequestCache) => fetch(url, { signal: giveUpAfter(PATIENCE), cache });

async function fetched(url: string, cache?: RequestCache) {
  let doubt: ReturnType<typeof setTimeout> | undefined;
  const again = new Promise<Response>((resolve, reject) => {
    // In the cache, the second one would wait for the first.
    doubt = setTimeout(() => ask(url, 'reload').then(resolve, reject), DOUBT * 1000);
  });
  const answer = await Promise.race([ask(url, cache), again]).finally(() => clearTimeout(doubt));
  if (!answer.ok) throw new Error(`${url}: ${answer.status}`);
  return createImageBitmap(await answer.blob());
}

/** Fetched and decoded beside the game, so that no frame waits for it. */
export async function picture(url: string, anew?: boolean): Promise<Texture> {
  const bitmap = (await takePacked(url)) ?? (await fetched(url, anew ? 'reload' : undefined));
  return { width: bitmap.width / DENSITY, height: bitmap.height / DENSITY, bitmap, drop: () => bitmap.close() };
}
