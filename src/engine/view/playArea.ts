import { AREA } from '../scenes.ts';

/** Where the play area lies on such a surface, from its upper left corner: as large as fits, in the middle. */
export function playArea({ width, height }: { width: number; height: number }) {
  const scale = Math.min(width / AREA.width, height / AREA.height);
  return { scale, left: (width - AREA.width * scale) / 2, top: (height - AREA.height * scale) / 2 };
}
