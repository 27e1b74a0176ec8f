import { distance, minus, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { type Act, nothing, whilePlaying } from './acts.ts';
import { type Hearing, listen, OneFinger } from './fingers.ts';
import { Strides } from './twoFingers.ts';

/** The direction from one point to another, in clockwise degrees from the x axis. */
export function bearing(from: Point, to: Point) {
  const { x, y } = minus(to, from);
  return (-Math.atan2(y, x) * 180) / Math.PI;
}

/** Lays a line from where it begins to a point beside it. */
export function stretchTo(line: Node, end: Point) {
  line.width = distance(line, end);
  line.rotation = bearing(line, end);
}

/** By how many clockwise degrees something went round the pivot, the short way. */
export const swing = (pivot: Point, from: Point, to: Point) =>
  ((bearing(pivot, to) - bearing(pivot, from) + 540) % 360) - 180;

/** From one angle of a node on to another, counter-clockwise: [280, 20] leads through 0. */
export type Arc = [from: number, to: number];

const inCircle = (degrees: number) => ((degrees % 360) + 360) % 360;
const lies = (angle: number, [from, to]: Arc) => inCircle(angle - from) <= inCircle(to - from);

export const isTurned = (node: Node, ...arcs: Arc[]) => arcs.some(arc => lies(node.angle, arc));

export interface Turning extends Hearing {
  /** The node that the finger takes hold of, when it is another one. */
  by?: Node;
  /** The angles that it can have. */
  within?: Arc;
  /** When the finger lifts. */
  release?: Act;
}

/** A finger goes round the node. Right on its middle it has no direction. */
const circling =
  (node: Node) =>
  ({ touch: { previous, location } }: TouchEvent) => {
    const pivot = node.worldPoint();
    return distance(pivot, previous) > 12 ? swing(pivot, previous, location) : 0;
  };

/** Two fingers go round each other. */
function twisting() {
  const strides = new Strides();
  return ({ touches: [one, other] }: TouchEvent) => {
    if (!other) return 0;
    const before = minus(strides.from(one), strides.from(other));
    return swing({ x: 0, y: 0 }, before, minus(one.location, other.location));
  };
}

/** A step that leads out ends at the bound, as if the finger had come there slowly. */
function stepWithin(arc: Arc, { angle }: Node, step: number) {
  for (let rest = step; Math.abs(rest) >= 1; rest -= Math.sign(step)) if (lies(angle - rest, arc)) return rest;
  return lies(angle - step, arc) ? step : 0;
}

/**
 * The node turns with one finger that goes round it, or with two that twist it; hears at every step how far it was
 * turned in all, clockwise.
 */
export function turn(node: Node, turned: (event: TouchEvent, total: number) => void, how: Turning = {}) {
  const { by = node, within, release = nothing, ...hearing } = how;
  const areTwo = hearing.fingers === 2;
  const way = areTwo ? twisting() : circling(node);
  let total = 0;
  const move = whilePlaying(event => {
    const step = within ? stepWithin(within, node, way(event)) : way(event);
    node.rotation += step;
    turned(event, (total += step));
  });
  listen(by, new OneFinger().only({ move, release: whilePlaying(release) }, hearing.fingers), hearing);
}
