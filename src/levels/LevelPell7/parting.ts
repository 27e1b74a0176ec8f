import type { Touch } from '../../engine/touches.ts';
import {
  type Act,
  listen,
  type Node,
  OneFinger,
  progress,
  Strides,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** A single step of two fingers counts for no more than this. */
const LEAP = 100;

/** By how many pixels two fingers have come apart, sideways or up and down. It is nothing when one followed the other. */
function way(strides: Strides, one: Touch, other: Touch) {
  const [oneBefore, otherBefore] = [strides.from(one), strides.from(other)];
  const along = (axis: 'x' | 'y') => {
    const side = Math.sign(other.start[axis] - one.start[axis]) || 1;
    const back = side * (oneBefore[axis] - one.location[axis]);
    const forth = side * (other.location[axis] - otherBefore[axis]);
    return back < 0 || forth < 0 ? 0 : back + forth;
  };
  return Math.min(Math.max(along('x'), along('y')), LEAP);
}

/** Two fingers pull a thing apart; to let go of it too soon is a wrong move. */
export function pullApart(thing: Node, pulled: (pixels: number, event: TouchEvent) => void) {
  const strides = new Strides();
  const move: Act = event => {
    const [one, other] = event.touches;
    const pixels = other ? way(strides, one, other) : 0;
    if (!pixels) return;
    progress(event);
    pulled(pixels, event);
  };
  const hands = new OneFinger().only({ move, release: wrong }, 2);
  listen(thing, hands, { fingers: 2 });
}
