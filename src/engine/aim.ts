import { centre, corners, distance, holds, minus, type Point } from './geometry.ts';
import { Label } from './label.ts';
import type { Node } from './node.ts';
import { isDrawnAt } from './silhouettes.ts';
import { Sprite } from './sprite.ts';

/** So far beside a thing a finger still means it. */
const BESIDE = 20;

export const isInside = (node: Node, point: Point) => holds(node.frame, node.localPoint(point));

/** Nobody aims at what can't be seen: beside a mere place a finger means that only where nothing else is. */
const attracts = (node: Node) =>
  node.leastGrip !== undefined || (node.opacity > 0 && (node.get(Sprite) ?? node.get(Label)) !== undefined);

/** The node is under the finger, or just beside it. */
export function isOver(node: Node, point: Point) {
  const { frame } = node;
  const { x, y } = minus(node.localPoint(point), centre(frame));
  // However small a thing is shown, a finger is as thick as ever.
  const { x: a, y: b } = node.localStep({ x: 1, y: 0 });
  const pixel = Math.hypot(a, b);
  const grip = node.leastGrip ?? BESIDE;
  const reach = (size: number) => Math.max(size / 2 + Math.min(grip, BESIDE) * pixel, (grip / 2) * pixel);
  return Math.abs(x) <= reach(frame.width) && Math.abs(y) <= reach(frame.height);
}

/** The other one carries it, or lies behind all of it. */
const standsOn = (thing: Node, ground: Node) =>
  [...ground.branch()].includes(thing) || corners(thing.worldBox).every(corner => isInside(ground, corner));

function nearest(point: Point, things: Node[]): Node | undefined {
  const away = (thing: Node) => distance(point, centre(thing.worldBox));
  return things.sort((a, b) => away(a) - away(b))[0];
}

/** One sees some of it there. */
const isSeenAt = (node: Node, point: Point): boolean =>
  isDrawnAt(node, point) || node.children.some(child => child.active && isSeenAt(child, point));

/** A place of its own, like a lock on a door, is seen with what it lies on. */
const isPlaceOn = (picture: Node | undefined, node: Node, point: Point) =>
  picture?.get(Sprite) !== undefined && !node.get(Sprite) && isDrawnAt(picture, point);

/** Nothing of the node is seen on the way between the points; what is thinner than 8 pixels may be missed. */
function isFree(node: Node, from: Point, to: Point) {
  const steps = Math.ceil(distance(from, to) / 8) || 1;
  const way = minus(to, from);
  const places = Array.from({ length: steps }, (_, step) => ({
    x: from.x + (way.x * step) / steps,
    y: from.y + (way.y * step) / steps,
  }));
  return !places.some(place => isSeenAt(node, place));
}

/** The point lies beside what the picture shows; a hole in its middle belongs to it, as the face belongs to a wig. */
function isInMargin(node: Node, point: Point) {
  const { frame, worldBox } = node;
  const middle = minus(node.localPoint(point), centre(frame));
  const isCentral = Math.abs(middle.x) < frame.width / 4 && Math.abs(middle.y) < frame.height / 4;
  if (isCentral || !node.get(Sprite)) return false;
  const { x, y, width, height } = worldBox;
  const edges = [
    { x, y: point.y },
    { x: x + width, y: point.y },
    { x: point.x, y },
    { x: point.x, y: y + height },
  ];
  return edges.some(edge => isFree(node, point, edge));
}

const eighths = [0, 1, 2, 3, 4, 5, 6, 7].map(eighth => (eighth * Math.PI) / 4);

/** Something of the node is seen just beside the point. */
const isNear = (node: Node, { x, y }: Point) =>
  eighths.some(angle => isSeenAt(node, { x: x + BESIDE * Math.cos(angle), y: y + BESIDE * Math.sin(angle) }));

const areaOf = ({ worldBox: { width, height } }: Node) => width * height;

/** Through the margin of the one in front one sees the other, and means that: nothing larger, and no ground. */
function isSeenPast(front: Node, other: Node, point: Point) {
  if (areaOf(other) > areaOf(front) || standsOn(front, other)) return false;
  // Who just misses what can be dragged doesn't mean what can't.
  if (front.hears('touchmove') && !other.hears('touchmove') && isNear(front, point)) return false;
  return isSeenAt(other, point) || isPlaceOn(other.parent, other, point);
}

/**
 * Which of the things under a finger it means; they come from front to back. That is the front-most one, but what it only
 * just misses goes before the ground on which that stands, and through the empty margin of a picture one means what is to
 * be seen there.
 */
export function aimedAt(point: Point, things: Node[]): Node | undefined {
  const place = things.findIndex(thing => isInside(thing, point));
  if (place < 0) return nearest(point, things.filter(attracts)) ?? nearest(point, things);
  const front = things[place];
  const beside = things.slice(0, place).filter(thing => attracts(thing) && standsOn(thing, front));
  if (beside.length) return nearest(point, beside);
  const behind = isInMargin(front, point) ? things.slice(place + 1) : [];
  return behind.find(thing => isSeenPast(front, thing, point)) ?? front;
}
