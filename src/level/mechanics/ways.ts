import { minus, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { type Act, whilePlaying, wrong } from './acts.ts';
import { type Hearing, listen } from './fingers.ts';

const ways = { left: { x: -1, y: 0 }, right: { x: 1, y: 0 }, down: { x: 0, y: -1 }, up: { x: 0, y: 1 } };
export type Way = keyof typeof ways;

const along = (way: Way, { x, y }: Point) => ways[way].x * x + ways[way].y * y;

/** How far this way the finger is from where it landed. */
export const went = ({ touch }: TouchEvent, way: Way) => along(way, minus(touch.location, touch.start));

/** How far this way it jumped in this one step. */
export const jerked = ({ touch }: TouchEvent, way: Way) => along(way, minus(touch.delta, touch.heldBack));

export interface Swiping extends Hearing {
  /** How long the way has to be. */
  distance?: number;
  /** When the finger never moved. */
  tap?: Act;
}

/** A finger drawn over the node; judged when it lifts. Too short or another way is no wrong move. */
export function swipe(node: Node, way: Way, done: Act, { distance = 55, tap = wrong, ...hearing }: Swiping = {}) {
  const release = whilePlaying(event => {
    if (event.touch.isTap) tap(event);
    else if (went(event, way) >= distance) done(event);
  });
  listen(node, { release }, hearing);
}

/** One quick move over the node, longer than so many pixels. */
export function flick(node: Node, way: Way, length: number, done: Act, hearing?: Hearing) {
  listen(node, { move: whilePlaying(event => jerked(event, way) > length && done(event)) }, hearing);
}
