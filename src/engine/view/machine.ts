import type { Machine, Texture } from '../machine.ts';
import { motionSense } from './motion.ts';

/** Pictures are drawn at twice their design size. */
const DENSITY = 2;

/** Fetched and decoded beside the game, so that no frame waits for it. */
async function picture(url: string): Promise<Texture> {
  const answer = await fetch(url);
  if (!answer.ok) throw new Error(`${url}: ${answer.status}`);
  const bitmap = await createImageBitmap(await answer.blob());
  return { width: bitmap.width / DENSITY, height: bitmap.height / DENSITY, bitmap };
}

const ruler = document.createElement('canvas').getContext('2d')!;

function textWidth(text: string, font: string) {
  ruler.font = font;
  return ruler.measureText(text).width;
}

export const browserMachine = (wake: () => void): Machine => ({
  picture,
  textWidth,
  sound: async () => ({ play: () => () => {} }),
  senseMotion: motionSense(wake),
});
