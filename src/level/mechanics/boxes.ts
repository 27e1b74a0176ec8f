import { type Box, corners, holds, meet, minus, type Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { AREA } from '../../engine/scenes.ts';
import { Touch, type TouchEvent } from '../../engine/touches.ts';
import { FRAME } from '../../panels/room.ts';
import { placeOf } from './acts.ts';

/** A node with all that it carries, or a box of the world's space, such as `girl.worldBox`, which is hers alone. */
export type Shape = Node | Box;

export const boxOf = (shape: Shape) => (shape instanceof Node ? shape.worldBoxWithChildren : shape);

/** Whether they touch by their boxes, with all empty margins. What the player sees to touch is told by `overlap`. */
export const boxesMeet = (a: Shape, b: Shape) => meet(boxOf(a), boxOf(b));

/** All of the inner box lies in the outer one. */
export const encloses = (outer: Box, inner: Box) => corners(inner).every(corner => holds(outer, corner));

/** The finger is over it. */
export const isOn = (finger: TouchEvent | Touch, shape: Shape) =>
  holds(boxOf(shape), (finger instanceof Touch ? finger : finger.touch).location);

/** A box about the same centre; a side without a size stays as it is. */
export function resized({ x, y, width, height }: Box, toWidth: number, toHeight: number): Box {
  const [wide, high] = [toWidth || width, toHeight || height];
  return { x: x + (width - wide) / 2, y: y + (height - high) / 2, width: wide, height: high };
}

/** A box about the same centre, so many times as wide and as high. */
export const scaled = (box: Box, wide: number, high = wide) => resized(box, wide * box.width, high * box.height);

/** Whether a node may stand there. */
export type Bounds = (place: Point, node: Node) => boolean;

export interface Limits {
  xMin?: number;
  xMax?: number;
  yMin?: number;
  yMax?: number;
}

/** Between these coordinates, and where one is missing, the edge of the play area. */
export const between =
  ({
    xMin = -AREA.width / 2,
    xMax = AREA.width / 2,
    yMin = -AREA.height / 2,
    yMax = AREA.height / 2,
  }: Limits): Bounds =>
  ({ x, y }) =>
    x >= xMin && x <= xMax && y >= yMin && y <= yMax;

/** The node's middle stays in the play area. */
export const inArea = between({});

/** All of the node stays in the play area, or within so much around it. */
export const whollyInArea =
  (aroundX = 0, aroundY = 0): Bounds =>
  ({ x, y }, { width, height }) =>
    Math.abs(x) <= (AREA.width - width) / 2 + aroundX && Math.abs(y) <= (AREA.height - height) / 2 + aroundY;

/** All of the node, with what it carries, stays in the frame of a tall view, off the question. */
export const whollyInFrame: Bounds = (place, node) => {
  const { x, y, width, height } = node.worldBoxWithChildren;
  const step = minus(place, node.position);
  return encloses(FRAME, { x: x + step.x - AREA.width / 2, y: y + step.y - AREA.height / 2, width, height });
};

/** Some of the node has left the play area, or so much around it. */
export const isOut = (node: Node, aroundX?: number, aroundY?: number) =>
  !whollyInArea(aroundX, aroundY)(placeOf(node), node);
