import type { Texture } from '../machine.ts';
import { DENSITY } from './canvas.ts';

/** Milliseconds after which a picture counts as lost. */
const PATIENCE = 20_000;

/** Fetched and decoded beside the game, so that no frame waits for it. */
export async function picture(url: string): Promise<Texture> {
  const answer = await fetch(url, { signal: AbortSignal.timeout(PATIENCE) });
  if (!answer.ok) throw new Error(`${url}: ${answer.status}`);
  const bitmap = await createImageBitmap(await answer.blob());
  return { width: bitmap.width / DENSITY, height: bitmap.height / DENSITY, bitmap };
}
