import type { Point } from '../../src/engine/geometry.ts';

/** How an outline is drawn; what changes here draws all of them anew. */
export const tracing = {
  /** The opacity from which on one sees the thing itself: shades on the ground and shines in the air are fainter. */
  solid: 0.4,
  corners: 16,
  /** Of the size in which the picture is pressed: most of the time goes into reading the drawing. */
  scale: 0.25,
};

/** The opacity of every pixel, row by row from the top. */
export interface Print {
  pixels: Uint8Array;
  width: number;
  height: number;
}

/** The corners of a convex shape around what is drawn, from the picture's upper left one; nothing if that fills it. */
export function outlineOf(print: Print): Point[] | undefined {
  const { width, height } = print;
  const solid = edges(print, tracing.solid * 255);
  // What is faint all over, like glass, is meant as it is.
  const outline = simplified(hull(solid.length ? solid : edges(print, 1)));
  const isCorner = ({ x, y }: Point) => x % width === 0 && y % height === 0;
  return outline.every(isCorner) ? undefined : outline;
}

/** Where the drawing begins and ends in each row. */
const edges = ({ pixels, width, height }: Print, least: number): Point[] =>
  Array.from({ length: height }, (_, y) => {
    const row = pixels.subarray(y * width, (y + 1) * width);
    const first = row.findIndex(opacity => opacity >= least);
    const end = row.findLastIndex(opacity => opacity >= least) + 1;
    return end ? [y, y + 1].flatMap(y => [first, end].map(x => ({ x, y }))) : [];
  }).flat();

/** Twice the area of a triangle, with a sign for the way round. */
const area = (a: Point, b: Point, c: Point) => (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);

/** The corners of the tightest convex shape around the points, one after the other. */
function hull(points: Point[]): Point[] {
  const sorted = points.toSorted((a, b) => a.x - b.x || a.y - b.y);
  const half = (points: Point[]) => {
    const side: Point[] = [];
    for (const point of points) {
      while (side.length > 1 && area(side.at(-2)!, side.at(-1)!, point) <= 0) side.pop();
      side.push(point);
    }
    return side.slice(0, -1);
  };
  return [...half(sorted), ...half(sorted.toReversed())];
}

/** Leaves out the corners that matter least. */
function simplified(outline: Point[]) {
  const corners = [...outline];
  while (corners.length > tracing.corners) {
    const cut = corners.map((corner, place) =>
      area(corners.at(place - 1)!, corner, corners[(place + 1) % corners.length]),
    );
    corners.splice(cut.indexOf(Math.min(...cut)), 1);
  }
  return corners;
}
