import { squaresAlong } from '../../src/engine/pictures.ts';

/** How it is told what is drawn on; what changes here tells all of it anew. */
export const seeing = {
  /** Each square is looked at in so many pixels to the side. */
  pixels: 4,
  /** So many of them have to be drawn on. */
  least: 4,
  /** The opacity from which on one sees the thing itself: shades on the ground and shines in the air are fainter. */
  solid: 0.4,
  /** A picture that only lacks this part, such as its corners, is as good as full. */
  rounded: 0.02,
};

/** The opacity of every pixel of a small print, row by row from the top. */
export type Print = Uint8Array;

export const gridOf = (width: number, height: number) => ({ columns: squaresAlong(width), rows: squaresAlong(height) });
type Grid = ReturnType<typeof gridOf>;

/** Which squares of a picture are drawn on, a bit each; nothing if it is full. */
export function silhouetteOf(print: Print, grid: Grid): Buffer | undefined {
  const solid = squares(print, grid, seeing.solid * 255);
  // What is faint all over, like glass, is meant as it is.
  const drawn = withHoles(solid.includes(true) ? solid : squares(print, grid, 1), grid);
  if (drawn.filter(isDrawn => !isDrawn).length <= seeing.rounded * drawn.length) return;
  const bits = Buffer.alloc(Math.ceil(drawn.length / 8));
  for (const [square, isDrawn] of drawn.entries()) if (isDrawn) bits[square >> 3] |= 1 << (square & 7);
  return bits;
}

function squares(print: Print, { columns, rows }: Grid, opacity: number) {
  const { pixels, least } = seeing;
  const counts = new Array(columns * rows).fill(0);
  for (const [pixel, value] of print.entries()) {
    const [x, y] = [pixel % (columns * pixels), Math.floor(pixel / (columns * pixels))];
    if (value >= opacity) counts[Math.floor(y / pixels) * columns + Math.floor(x / pixels)]++;
  }
  return counts.map(count => count >= least);
}

/** The hole of a ring and the gaps between bars belong to the thing: whatever has some of it on all four sides. */
function withHoles(drawn: boolean[], { columns, rows }: Grid) {
  const across = Array.from({ length: rows }, (_, row) => drawn.slice(row * columns, (row + 1) * columns));
  const down = Array.from({ length: columns }, (_, column) => across.map(squares => squares[column]));
  const isWithin = (line: boolean[], place: number) => line.indexOf(true) <= place && line.lastIndexOf(true) >= place;
  return drawn.map((isDrawn, square) => {
    const [column, row] = [square % columns, Math.floor(square / columns)];
    return isDrawn || (across[row].includes(true) && isWithin(across[row], column) && isWithin(down[column], row));
  });
}
