import { type Box, centre, common, distance, holds, meet, minus, type Point, sizeOf } from './geometry.ts';
import type { Node } from './node.ts';
import { isDrawnAt, seenPart, showsSomething, silhouettesOf } from './silhouettes.ts';

/** So far beside a thing a finger still means it. */
const BESIDE = 20;

/** Larger than so many square pixels it is ground, on which one means what stands there. */
const GROUND = 160_000;

export const isInside = (node: Node, point: Point) => holds(node.frame, node.localPoint(point));

export const isGround = (node: Node) => sizeOf(node.worldBox) > GROUND;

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

const sharedArea = (one: Box, other: Box) => (meet(one, other) ? sizeOf(common(one, other)) : 0);

/** Some of it, or of this box, has its place on the screen, and in all frames that would cut it off. */
export function isInSight(node: Node, box = node.worldBox) {
  for (let around = node.parent; around; around = around.parent)
    if ((around.clips || !around.parent) && !sharedArea(box, around.worldBox)) return false;
  return true;
}

/** Nobody aims at what can't be seen: a mere place is as large as it says, and what is parked outside is out of reach. */
const attracts = (node: Node) =>
  (node.leastGrip !== undefined || (node.opacity > 0 && showsSomething(node))) && isInSight(node);

/** One sees some of it there. */
const isSeenAt = (node: Node, point: Point): boolean =>
  isDrawnAt(node, point) || node.children.some(child => child.active && isSeenAt(child, point));

/** The point is on what is drawn of it, or in a mere place. */
export const isHit = (node: Node, point: Point) =>
  isInside(node, point) && (!showsSomething(node) || !node.opacity || isSeenAt(node, point));

const eighths = [0, 1, 2, 3, 4, 5, 6, 7].map(eighth => (eighth * Math.PI) / 4);

/** Something of the node is seen just beside the point, and not behind those. */
const isNear = (node: Node, { x, y }: Point, covers: Node[] = []) =>
  [BESIDE / 2, BESIDE].some(far =>
    eighths.some(angle => {
      const place = { x: x + far * Math.cos(angle), y: y + far * Math.sin(angle) };
      return isSeenAt(node, place) && !covers.some(cover => isSeenAt(cover, place));
    }),
  );

/** The other one carries it, or lies behind most of it. */
const standsOn = (thing: Node, ground: Node) =>
  [...ground.branch()].includes(thing) || sharedArea(thing.worldBox, ground.worldBox) > 0.75 * sizeOf(thing.worldBox);

/** Hardly any of it looks out from behind those, and none near the point. */
const isCovered = (thing: Node, covers: Node[], point: Point) =>
  covers.length > 0 &&
  showsSomething(thing) &&
  !isNear(thing, point, covers) &&
  seenPart(silhouettesOf(thing), covers.filter(showsSomething).flatMap(silhouettesOf)) < 0.1;

/** Of things that come from front to back, the nearest that isn't covered by others. */
function nearest(point: Point, things: Node[]): Node | undefined {
  const away = (thing: Node) => distance(point, centre(thing.worldBox));
  const isOpen = (thing: Node) => !isCovered(thing, things.slice(0, things.indexOf(thing)), point);
  return [...things].sort((a, b) => away(a) - away(b)).find(isOpen);
}

/**
 * Which of the things under a finger it means; they come from front to back. That is the front-most one that is drawn
 * there, but what stands on that goes before it if the finger only just misses it.
 */
export function aimedAt(point: Point, things: Node[]): Node | undefined {
  const hit = things.find(thing => isHit(thing, point)) ?? things.find(thing => isInside(thing, point));
  if (!hit) return nearest(point, things.filter(attracts)) ?? nearest(point, things);
  const isFirm = isGround(hit) && !hit.slides;
  const isMeant = (thing: Node) =>
    attracts(thing) && standsOn(thing, hit) && (thing.leastGrip !== undefined || isFirm || isNear(thing, point));
  return nearest(point, things.slice(0, things.indexOf(hit)).filter(isMeant)) ?? hit;
}
