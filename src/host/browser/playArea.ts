import { AREA } from '../../engine/scenes.ts';

/** Where the play area lies on the game's canvas, in the canvas's own pixels: as large as fits, in the middle. */
export function playArea({ width, height }: HTMLCanvasElement) {
  const scale = Math.min(width / AREA.width, height / AREA.height);
  return { scale, left: (width - AREA.width * scale) / 2, top: (height - AREA.height * scale) / 2 };
}
