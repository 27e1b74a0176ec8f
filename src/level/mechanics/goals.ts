import { holds } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { stage } from '../../engine/scenes.ts';
import { onTheWayDown, type TouchEvent } from '../../engine/touches.ts';
import { stir } from '../Springs.ts';
import { onPurpose, progress, whilePlaying } from './acts.ts';
import { boxOf, type Shape } from './boxes.ts';
import { isUpon } from './fingers.ts';
import { stayInReach } from './home.ts';
import { isSeen, overlap, reached } from './overlap.ts';

/** What a drop is for: gives what the node has reached, or nothing. */
export interface Goal<Found> {
  (node: Node): Found | false | undefined;
  /** Where the node belongs. */
  placesFor?(node: Node): Shape[];
}

/** Whichever of these the node was dropped on. */
export const onto = <Target extends Shape>(...places: Target[]): Goal<Target> =>
  Object.assign((node: Node) => reached(node, places), { placesFor: () => places });

/** On that one, where others are as tempting: of all that the node touches it has to be the nearest. */
export const closerTo = <Target extends Shape>(target: Target, ...others: Shape[]): Goal<Target> =>
  Object.assign((node: Node) => reached<Shape>(node, [target, ...others]) === target && target, {
    placesFor: () => [target],
  });

/** For a cover: it is off as soon as one sees most of the thing, though it may still touch it. */
export const off =
  (thing: Shape): Goal<true> =>
  cover =>
    isSeen(thing, cover);

/** For what has to leave a place wholly, to the last corner. */
export const outOf =
  (place: Shape): Goal<true> =>
  node =>
    !overlap(node, place);

/** For what is only to be moved: `drag` hears of every drop, with the thing in reach by then, for it may stay there. */
export const anywhere: Goal<true> = node => {
  stayInReach(node, 0);
  return true;
};

const carries = (node: Node, shape: Shape) => [...node.branch()].includes(shape as Node);

/** For drops that are about two other things, or about one of those that are dropped. */
export const touching = (a: Shape, b: Shape): Goal<true> =>
  Object.assign(() => overlap(a, b), {
    placesFor: (node: Node) => (carries(node, a) ? [b] : carries(node, b) ? [a] : []),
  });

/** It doesn't belong there, and all that comes of it is a joke: so it stirs for nobody who takes the place to it. */
export const inJest =
  <Found>(goal: Goal<Found>): Goal<Found> =>
  node =>
    goal(node);

/** Where things belong. */
const placesOf = new WeakMap<Node, Shape[]>();

/** The finger has come to the thing from this place, or has taken it there. Who pans takes both along. */
const comesFrom = ({ target, touch }: TouchEvent, place: Shape, thing: Node) =>
  touch.hasCarried ? carries(target, place) && !carries(target, thing) : holds(boxOf(place), touch.start);

/**
 * Whoever takes the place to the thing says the same the other way round. That wins nothing, for in some levels the
 * direction is the trick, but the thing stirs, and nobody says that the two don't belong together.
 */
export function answerCalls(thing: Node, ...places: Shape[]) {
  placesOf.set(thing, [...(placesOf.get(thing) ?? []), ...places]);
  const isCalled = ({ target, touch }: TouchEvent) =>
    !touch.isStill && !touch.spent && thing.alive && !thing.state.isNotMove && target !== thing && isUpon(touch, thing);
  const answer = whilePlaying(event => {
    // What belongs to the thing itself is judged when it is dropped.
    if (!isCalled(event) || placesOf.get(event.target)?.includes(thing)) return;
    if (!places.some(place => comesFrom(event, place, thing))) return;
    progress(event);
    stir(thing);
  });
  for (const kind of ['touchend', 'touchcancel'] as const) stage().on(onTheWayDown(kind), onPurpose(answer));
}
