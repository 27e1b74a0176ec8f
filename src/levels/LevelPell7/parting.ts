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

/** By how many pixels two fingers have come apart sideways. It is nothing when one of them followed the other. */
function way(strides: Strides, ...fingers: Touch[]) {
  const [left, right] = fingers.sort((a, b) => a.start.x - b.start.x);
  const [toLeft, toRight] = [strides.from(left).x - left.location.x, right.location.x - strides.from(right).x];
  return toLeft < 0 || toRight < 0 ? 0 : Math.min(toLeft + toRight, LEAP);
}

/** Two fingers pull a thing to both sides; to let go of it too soon is a wrong move. */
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
