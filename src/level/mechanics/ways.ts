import { minus, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { type Act, nothing, onPurpose, whilePlaying } from './acts.ts';
import { type Hearing, listen, OneFinger } from './fingers.ts';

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
  /** Judged when the finger lifts, or as soon as it has come far enough. */
  at?: 'release' | 'move';
  /** Two fingers have to do it together. */
  fingers?: 2;
  /** For a finger that never moved. */
  tap?: Act;
}

/** A finger drawn over the node, one of these ways. Too short or another way is no wrong move. */
export function swipe(node: Node, ways: Way | Way[], done: Act, how: Swiping = {}) {
  const { distance = 55, at = 'release', tap = nothing, ...hearing } = how;
  let together = 1;
  // Between two of the ways the finger goes as far as along one.
  const isFar = (event: TouchEvent) =>
    Math.hypot(...[ways].flat().map(way => Math.max(0, went(event, way)))) >= distance;
  const judge: Act = event => together >= (how.fingers ?? 1) && isFar(event) && done(event);
  const reactions = {
    start: () => (together = 1),
    move: whilePlaying(event => {
      together = Math.max(together, event.touches.length);
      if (at === 'move') judge(event);
    }),
    release: whilePlaying(
      onPurpose(event => {
        if (event.touch.isTap) tap(event);
        if (at === 'release') judge(event);
      }),
    ),
  };
  listen(node, new OneFinger().only(reactions, how.fingers), hearing);
}

/** One quick move over the node, longer than so many pixels. */
export function flick(node: Node, way: Way, length: number, done: Act) {
  listen(node, { move: whilePlaying(event => jerked(event, way) > length && done(event)) });
}
