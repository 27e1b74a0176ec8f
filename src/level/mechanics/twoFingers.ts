import { distance, minus, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { stage } from '../../engine/scenes.ts';
import { nodeUnder, type Touch, type TouchEvent } from '../../engine/touches.ts';
import { type Act, nothing, once, whilePlaying } from './acts.ts';
import { type Hearing, joinFingers, listen } from './fingers.ts';

declare module '../../engine/node.ts' {
  interface NodeState {
    /** It is as large as it was to become, and stays so; a level that clears this lets it change again. */
    isScaleOver?: boolean;
  }
}

/** How far fingers come, each step once: of two that move at once one hears twice. */
export class Strides {
  private counted = new WeakMap<Touch, Point>();

  /** Where the finger was before this step; where it is, when the step has been counted. */
  from(touch: Touch) {
    const { previous, location } = touch;
    if (this.counted.get(touch) === location) return location;
    this.counted.set(touch, location);
    return previous;
  }
}

/** Tells how many times further apart two fingers are than at their last step, along the longer side. */
function stretching() {
  const strides = new Strides();
  return ({ touches: [one, other] }: TouchEvent) => {
    if (!other) return 1;
    const before = minus(strides.from(one), strides.from(other));
    const now = minus(one.location, other.location);
    const axis = Math.abs(now.x) > Math.abs(now.y) ? 'x' : 'y';
    return now[axis] ? (2 * now[axis] - before[axis]) / now[axis] : 1;
  };
}

interface Zooming extends Hearing {
  /** Where the fingers are, when that is another node. */
  by?: Node;
  /** The smallest scale and the largest. */
  least?: number;
  most?: number;
  /** After every step … */
  zoomed?: Act;
  /** … or only when it has become so large, or so small: then it stays so. */
  until?: number;
  /** Parting the fingers doesn't make it larger again. */
  onlyShrinks?: boolean;
  /** Goes on when the level is over. */
  forEver?: boolean;
}

/** Only when the node has grown or shrunk to this scale; then it stays so. */
function atSize(node: Node, scale: number, done: Act): Act {
  const grows = scale > node.scale;
  return event => {
    if (grows ? node.scale < scale : node.scale > scale) return;
    node.state.isScaleOver = true;
    done(event);
  };
}

/** What two fingers do, by the node on which they make something smaller or larger. */
const zooms = new WeakMap<Node, Act>();

/** Wherever two fingers have landed, they mean what lies between them, if that can change as well. */
function meant({ touches: [one, other] }: TouchEvent) {
  const middle = { x: (one.start.x + other.start.x) / 2, y: (one.start.y + other.start.y) / 2 };
  const between = nodeUnder(middle, stage());
  return between && zooms.get(between);
}

/** Two fingers make the node smaller or larger. */
export function zoom(node: Node, how: Zooming = {}) {
  const { by = node, least = 0.5, most = 1, zoomed = nothing, until, onlyShrinks, ...hearing } = how;
  const stretch = stretching();
  const stepped = until === undefined ? zoomed : atSize(node, until, zoomed);
  const resize: Act = event => {
    if (node.state.isScaleOver) return;
    node.scale = Math.min(onlyShrinks ? node.scale : most, Math.max(least, node.scale * stretch(event)));
    stepped(event);
  };
  const change = how.forEver ? resize : whilePlaying(resize);
  zooms.set(by, change);
  const move: Act = event => {
    if (event.touches.length < 2) return;
    joinFingers(event);
    (meant(event) ?? change)(event);
  };
  // Who may only zoom for fun still has a hand free for something else.
  const fingers = stepped === nothing ? undefined : 2;
  listen(by, { start: nothing, move, release: nothing }, { fingers, heavy: node, ...hearing });
}

export interface Parting {
  /** How far from each other the fingers have to end. */
  distance?: number;
  /** Each has to come further than this from where it landed; with 0, one of them may stay there. */
  travel?: number;
  /** Only how far they come sideways counts. */
  along?: 'x';
}

/** Fingers that come apart, or together, by less than this once both are there only tremble while they do something else. */
const MEANT = 30;

function parting(way: 1 | -1, done: Act, { distance: goal = 250, travel = 50, along }: Parting): Act {
  const between = along ? (a: Point, b: Point) => Math.abs(a[along] - b[along]) : distance;
  const hasStayed = (finger: Touch) => travel > 0 && between(finger.location, finger.start) <= travel;
  let pair: Touch[] = [];
  /** How far apart they were when the second one had landed. */
  let first = 0;
  return event => {
    const [one, other] = event.touches;
    if (!other) return;
    joinFingers(event);
    const before = between(one.previous, other.previous);
    if (![one, other].every(finger => pair.includes(finger))) [pair, first] = [[one, other], before];
    if ([one, other].some(hasStayed)) return;
    const now = between(one.location, other.location);
    if (way * (now - before) > 0 && way * (now - first) >= MEANT && way * (now - goal) >= 0) done(event);
  };
}

/** Two fingers moving apart, far enough. */
export const spreading = (done: Act, how: Parting = {}) => parting(1, done, how);
/** Two fingers moving together, near enough. */
export const pinching = (done: Act, how: Parting = {}) => parting(-1, done, { distance: 200, ...how });

const drawn =
  (draw: typeof spreading) =>
  (node: Node, done: Act, how?: Parting & Hearing): void => {
    const end = once(event => {
      node.asksForTwo = false;
      done(event);
    });
    listen(node, { move: whilePlaying(draw(end, how)) }, { fingers: 2, ...how });
  };

/** Two fingers are drawn apart over the node, once. */
export const spread = drawn(spreading);
/** Two fingers are drawn together over the node, once. */
export const pinch = drawn(pinching);
