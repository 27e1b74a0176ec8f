import { centre, distance, minus } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import {
  extentOf,
  type Silhouette,
  seenPart,
  shifted,
  silhouetteOf,
  silhouettesOf,
  touch,
} from '../../engine/silhouettes.ts';
import type { Shape } from './boxes.ts';

const seenOf = (shape: Shape) => (shape instanceof Node ? silhouettesOf(shape) : [silhouetteOf(shape)]);

/** Whether they touch as the player sees it: by what is drawn, however it is turned, scaled or mirrored. */
export function overlap(a: Shape, b: Shape) {
  const others = seenOf(b);
  return seenOf(a).some(one => others.some(other => touch(one, other)));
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

/** As wide and high as what there is to be seen. */
const extent = (shape: Shape) => extentOf(seenOf(shape));

/** Like the hat on a man: it is the smaller one, and its middle touches the other. */
function liesOn(thing: Shape, ground: Shape) {
  const [small, large] = [extent(thing), extent(ground)];
  const isSmaller = small.width * small.height < large.width * large.height;
  return isSmaller && overlap({ ...centre(small), width: 0, height: 0 }, ground);
}

/** So far beside a thing somebody may drop what he means for it. */
const MISSED = 30;
const around = [-1, 0, 1].flatMap(x => [-1, 0, 1].map(y => ({ x: x * MISSED, y: y * MISSED })));

/** They would touch if the one lay just a little further on. Who has hardly moved it meant something else. */
function nearlyTouch(node: Node, target: Shape) {
  const { position, state } = node;
  if (distance(position, state.startPos ?? position) < 3 * MISSED) return false;
  const there = seenOf(target);
  return around.some(way => shifted(seenOf(node), way).some(one => there.some(other => touch(one, other))));
}

/**
 * Which of the others is meant when something is dropped there: the nearest that it touches, but what lies on another
 * first. If it touches none, it has just missed one.
 */
export function reached<Target extends Shape>(node: Node, targets: Target[]): Target | undefined {
  const others = targets.filter(target => target !== node);
  const hit = others.filter(target => overlap(node, target));
  const touched = hit.length ? hit : others.filter(target => nearlyTouch(node, target));
  const free = touched.filter(ground => !touched.some(thing => liesOn(thing, ground)));
  const away = (target: Target) => distance(centre(extent(node)), centre(extent(target)));
  return free.sort((a, b) => away(a) - away(b))[0];
}
