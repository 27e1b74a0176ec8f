import { minus, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { whilePlaying } from './acts.ts';
import { type Hearing, listen, OneFinger } from './fingers.ts';

/** The direction from one point to another, in clockwise degrees from the x axis. */
export function bearing(from: Point, to: Point) {
  const { x, y } = minus(to, from);
  return (-Math.atan2(y, x) * 180) / Math.PI;
}

/** By how many clockwise degrees something went round the pivot, the short way. */
export const swing = (pivot: Point, from: Point, to: Point) =>
  ((bearing(pivot, to) - bearing(pivot, from) + 540) % 360) - 180;

/** The node turns with one finger that goes round it; hears at every step how far it was turned in all. */
export function turn(node: Node, turned: (event: TouchEvent, total: number) => void, hearing?: Hearing) {
  let total = 0;
  const move = whilePlaying(event => {
    const { previous, location } = event.touch;
    const step = swing(node.worldPoint(), previous, location);
    node.rotation += step;
    turned(event, (total += step));
  });
  listen(node, new OneFinger().only({ move }), hearing);
}
