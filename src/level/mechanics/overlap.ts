import { isGround, isHit, isInSight } from '../../engine/aim.ts';
import { type Box, centre, distance, minus, type Point, sides, sizeOf } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { stage } from '../../engine/scenes.ts';
import {
  extentOf,
  type Silhouette,
  seenPart,
  shifted,
  silhouetteOf,
  silhouettesOf,
  touch,
} from '../../engine/silhouettes.ts';
import { thingsUnder } from '../../engine/touches.ts';
import type { Shape } from './boxes.ts';

declare module '../../engine/node.ts' {
  interface NodeState {
    /** Around all places at which it has stood while the player looked about. */
    panned?: Box;
  }
}

const seenOf = (shape: Shape) => (shape instanceof Node ? silhouettesOf(shape) : [silhouetteOf(shape)]);

/** So far beside its place somebody may let a thing go. */
const MISSED = 30;

/** What has just been let go, while its place is judged kindly, and the way back to where it was taken. */
let dropped: { thing: Node; back: Point } | undefined;

/** As long as this judges, the thing touches what it would touch a little further on, unless it was pulled off there. */
export function kindly<Result>(thing: Node, taken: Point, judge: () => Result): Result {
  dropped = { thing, back: minus(taken, thing.worldPoint()) };
  try {
    return judge();
  } finally {
    dropped = undefined;
  }
}

/** What has to be hit: a drop that just misses it doesn't count. So nobody loses by one. */
export const exactly =
  <Args extends unknown[], Result>(judge: (...args: Args) => Result) =>
  (...args: Args) =>
    dropped ? undefined : judge(...args);

const touchEachOther = (ones: Silhouette[], others: Silhouette[]) =>
  ones.some(one => others.some(other => touch(one, other)));

/** As wide and high as what there is to be seen. */
const extent = (shape: Shape) => extentOf(seenOf(shape));

/** Nobody means what he has not brought into the picture yet. What he has seen is still there when he pans back. */
function canBeMeant(shape: Shape) {
  if (!(shape instanceof Node)) return true;
  const box = extent(shape);
  for (let layer = shape.parent; layer; layer = layer.parent) {
    const { x, y, state } = layer;
    if (!state.panned) continue;
    box.x += state.panned.x - x;
    box.y += state.panned.y - y;
    box.width += state.panned.width;
    box.height += state.panned.height;
  }
  return isInSight(shape, box);
}

/** The shape was let go just beside the other one, and has come there from elsewhere. */
function justMisses(shape: Shape, other: Shape) {
  if (!dropped || !(shape instanceof Node) || ![...dropped.thing.branch()].includes(shape)) return false;
  if (!canBeMeant(other)) return false;
  const place = seenOf(other);
  const touchesFrom = (way: Point) => touchEachOther(shifted(silhouettesOf(shape), way), place);
  return sides.some(({ x, y }) => touchesFrom({ x: x * MISSED, y: y * MISSED })) && !touchesFrom(dropped.back);
}

/** Whether they touch as the player sees it: by what is drawn, however it is turned, scaled or mirrored. */
export function overlap(a: Shape, b: Shape) {
  return touchEachOther(seenOf(a), seenOf(b)) || justMisses(a, b) || justMisses(b, a);
}

const partSeen = (thing: Silhouette[], covers: Shape[]) => seenPart(thing, covers.flatMap(seenOf));

/** Whoever sees most of a thing has found it, though the covers may still touch it. */
export const isSeen = (thing: Shape, ...covers: Shape[]) => partSeen(seenOf(thing), covers) > 0.5;

/** No more than an edge of the thing looks out from behind the covers. */
export const isHidden = (thing: Shape, ...covers: Shape[]) => partSeen(seenOf(thing), covers) <= 0.2;

/** So far a thing has to go at least, or a thin one would come off when somebody only nudges it. */
const NUDGE = 30;

/**
 * For wigs, coats and glasses: whoever wore it is rid of it when most of the place where it sat can be seen. A thing that
 * is only pulled, not dragged, has to be settled there first.
 */
export function takenOff(garment: Node) {
  const back = minus(garment.parent!.worldPoint(garment.state.startPos), garment.worldPoint());
  const place = shifted(silhouettesOf(garment), back);
  return Math.hypot(back.x, back.y) > NUDGE && partSeen(place, [garment]) > 0.5;
}

/** Its middle lies on something that answers to fingers, and that it doesn't carry: whoever lets go of it there means that. */
export function liesOnAnother(carried: Node[]) {
  const middle = centre(extent(carried[0]));
  const own = carried.flatMap(node => [...node.branch()]);
  const isMeant = (other: Node) => !isGround(other) && !own.includes(other) && isHit(other, middle);
  return thingsUnder(middle, stage()).some(isMeant);
}

/** Like the hat on a man: it is the smaller one, and its middle touches the other. */
function liesOn(thing: Shape, ground: Shape) {
  const [small, large] = [extent(thing), extent(ground)];
  return sizeOf(small) < sizeOf(large) && overlap({ ...centre(small), width: 0, height: 0 }, ground);
}

/** Which of the others is meant when something is dropped there: the nearest that it touches, but what lies on another first. */
export function reached<Target extends Shape>(node: Node, targets: Target[]): Target | undefined {
  const touched = targets.filter(target => target !== node && canBeMeant(target) && overlap(node, target));
  const free = touched.filter(ground => !touched.some(thing => liesOn(thing, ground)));
  const away = (target: Target) => distance(centre(extent(node)), centre(extent(target)));
  return free.sort((a, b) => away(a) - away(b))[0];
}
