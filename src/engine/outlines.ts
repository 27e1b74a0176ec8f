import { carry, corners, join, type Outline, outlinesMeet, type Point, type Transform } from './geometry.ts';
import { Label } from './label.ts';
import type { Node } from './node.ts';
import { type Picture, picturesIn, type Sheet } from './pictures.ts';
import { Sprite } from './sprite.ts';
import { addressOf } from './textures.ts';

let pictures = new Map<string, Picture>();

/** From now on the pictures of this sheet are known by what is drawn on them; all others fill their nodes. */
export function keepOutlines(sheet: Sheet) {
  pictures = new Map(picturesIn(sheet).map(picture => [addressOf(picture), picture]));
}

/** What the node itself shows, in its own space. */
function shownOn(node: Node): Outline | undefined {
  const { frame } = node;
  const sprite = node.get(Sprite);
  if (sprite?.picture) {
    const { width, height, outline } = pictures.get(sprite.picture) ?? {};
    if (!outline) return corners(frame);
    const [wide, high] = [frame.width / width!, frame.height / height!];
    return Array.from({ length: outline.length / 2 }, (_, corner) => ({
      x: frame.x + outline[2 * corner] * wide,
      y: frame.y + outline[2 * corner + 1] * high,
    }));
  }
  const label = node.get(Label);
  if (label?.words) return corners(label.box);
}

/** Something is drawn on the node itself at this point of the world's. */
export function isDrawnAt(node: Node, point: Point) {
  const outline = shownOn(node);
  return outline !== undefined && outlinesMeet(outline, [node.localPoint(point)]);
}

const placeOn = (node: Node) => (node.width && node.height ? corners(node.frame) : undefined);

/** Of this node and all that can be seen below it, in the world's space. */
function collect(node: Node, outlineOf: (node: Node) => Outline | undefined, toWorld: Transform): Outline[] {
  const own = outlineOf(node)?.map(point => carry(toWorld, point));
  const seen = node.children.filter(({ active, opacity }) => active && opacity);
  return [...(own ? [own] : []), ...seen.flatMap(child => collect(child, outlineOf, join(toWorld, child.toParent)))];
}

/**
 * What a node shows at the moment, with all that it carries: the outline of each picture and of the words, in the
 * world's space. Where there is nothing to be seen, it is a place that only counts, and has its box.
 */
export function outlinesOf(node: Node): Outline[] {
  for (const outlineOf of [shownOn, placeOn]) {
    const outlines = collect(node, outlineOf, node.toWorld);
    if (outlines.length) return outlines;
  }
  return [[node.worldPoint()]];
}
