import { type Box, boxAround, carry, corners, inverse, join, type Point, type Transform } from './geometry.ts';
import { Label } from './label.ts';
import type { Node } from './node.ts';
import { type Picture, picturesIn, type Sheet, squaresAlong } from './pictures.ts';
import { Sprite } from './sprite.ts';
import { addressOf } from './textures.ts';

/** A grid of squares, some of which are drawn on. */
interface Grid {
  columns: number;
  rows: number;
  /** A bit for each square, row by row from the top; without them, all are drawn on. */
  bits?: string;
  /** Around all that is drawn on, in columns and rows. */
  extent: Box;
}

/** What one sees of something, wherever it is and however it is turned. */
export interface Silhouette extends Grid {
  /** Carries columns and rows to the world's space. */
  toWorld: Transform;
}

let pictures = new Map<string, Grid>();

const gridOver = ({ width, height }: { width: number; height: number }): Grid => {
  const [columns, rows] = [squaresAlong(width), squaresAlong(height)];
  return { columns, rows, extent: { x: 0, y: 0, width: columns, height: rows } };
};

function gridOf(picture: Picture): Grid {
  const grid = gridOver(picture);
  if (!picture.drawn) return grid;
  const drawn = { ...grid, bits: atob(picture.drawn) };
  const { x, y, width, height } = boxAround([...pointsOf(drawn)]);
  return { ...drawn, extent: { x: x - 0.5, y: y - 0.5, width: width + 1, height: height + 1 } };
}

/** From now on the pictures of this sheet are known by what is drawn on them; all others fill their nodes. */
export function keepSilhouettes(sheet: Sheet) {
  pictures = new Map(picturesIn(sheet).map(picture => [addressOf(picture), gridOf(picture)]));
}

/** Whether the square at this point, in columns and rows, is drawn on. */
function covers({ columns, rows, bits }: Grid, { x, y }: Point) {
  if (!(x >= 0 && x < columns && y >= 0 && y < rows)) return false;
  const square = Math.floor(y) * columns + Math.floor(x);
  return !bits || ((bits.charCodeAt(square >> 3) >> (square & 7)) & 1) === 1;
}

/** Something that fills a box, or the grid that is stretched over it. */
export function silhouetteOf(box: Box, toWorld?: Transform, grid = gridOver(box)): Silhouette {
  // Without a size it is a speck.
  const [width, height] = [box.width || 1, box.height || 1];
  const toBox = { a: width / grid.columns, b: 0, c: 0, d: -height / grid.rows, x: box.x, y: box.y + height };
  return { ...grid, toWorld: toWorld ? join(toWorld, toBox) : toBox };
}

/** The node's own, as far as it shows anything. */
function shownOn(node: Node, toWorld: Transform) {
  const picture = node.get(Sprite)?.picture;
  if (picture) return silhouetteOf(node.frame, toWorld, pictures.get(picture));
  const label = node.get(Label);
  if (label?.words) return silhouetteOf(label.box, toWorld);
}

/** It has a picture, or words; what has none is a mere place. */
export const showsSomething = (node: Node) => Boolean(node.get(Sprite)?.picture || node.get(Label)?.words);

/** Something is drawn on the node itself at this point of the world's. */
export function isDrawnAt(node: Node, point: Point) {
  const silhouette = shownOn(node, node.toWorld);
  return silhouette !== undefined && covers(silhouette, carry(inverse(silhouette.toWorld), point));
}

const placeOn = (node: Node, toWorld: Transform) =>
  node.width && node.height ? silhouetteOf(node.frame, toWorld) : undefined;

/** Of this node and all that can be seen below it. */
function collect(node: Node, find: typeof shownOn, toWorld = node.toWorld): Silhouette[] {
  const own = find(node, toWorld);
  const seen = node.children.filter(({ active, opacity }) => active && opacity);
  return [...(own ? [own] : []), ...seen.flatMap(child => collect(child, find, join(toWorld, child.toParent)))];
}

/**
 * What a node shows at the moment, with all that it carries: pictures without their empty parts, and words. Where there
 * is nothing to be seen, it is a place that only counts, and has its box.
 */
export function silhouettesOf(node: Node): Silhouette[] {
  for (const find of [shownOn, placeOn]) {
    const silhouettes = collect(node, find);
    if (silhouettes.length) return silhouettes;
  }
  return [silhouetteOf(node.frame, node.toWorld)];
}

/** The middles of all squares that are drawn on, in columns and rows. */
function* pointsOf(grid: Grid): Generator<Point> {
  for (let y = 0.5; y < grid.rows; y++)
    for (let x = 0.5; x < grid.columns; x++) if (covers(grid, { x, y })) yield { x, y };
}

/** A box around all that there is to be seen. */
export const extentOf = (silhouettes: Silhouette[]) =>
  boxAround(silhouettes.flatMap(({ extent, toWorld }) => corners(extent).map(corner => carry(toWorld, corner))));

/** The same, so far to the right and up. */
export const shifted = (silhouettes: Silhouette[], { x, y }: Point): Silhouette[] =>
  silhouettes.map(each => ({ ...each, toWorld: { ...each.toWorld, x: each.toWorld.x + x, y: each.toWorld.y + y } }));

const squareSize = ({ toWorld: { a, b, c, d } }: Silhouette) => Math.abs(a * d - b * c);

/** Whether some of the one lies on some of the other. */
export function touch(one: Silhouette, other: Silhouette) {
  // No square of the finer grid falls between those of the coarser one.
  const [fine, coarse] = squareSize(one) < squareSize(other) ? [one, other] : [other, one];
  const across = join(inverse(coarse.toWorld), fine.toWorld);
  for (const point of pointsOf(fine)) if (covers(coarse, carry(across, point))) return true;
  return false;
}

/** How much of some things can be seen while others lie before them, as a part of the whole. */
export function seenPart(things: Silhouette[], before: Silhouette[]) {
  let [whole, seen] = [0, 0];
  for (const thing of things) {
    const across = before.map(cover => ({ cover, way: join(inverse(cover.toWorld), thing.toWorld) }));
    const size = squareSize(thing);
    for (const point of pointsOf(thing)) {
      whole += size;
      if (!across.some(({ cover, way }) => covers(cover, carry(way, point)))) seen += size;
    }
  }
  return seen / whole;
}
