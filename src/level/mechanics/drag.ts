import type { Node } from '../../engine/node.ts';
import { AREA } from '../../engine/scenes.ts';
import type { Touch, TouchEvent } from '../../engine/touches.ts';
import { type Act, nothing, theLevel, whilePlaying, wrong } from './acts.ts';
import { type Bounds, overlap, type Shape } from './boxes.ts';
import { type Hearing, listen, type OneFinger } from './fingers.ts';
import { goHome, settle } from './home.ts';

/** 1: a second finger holds the thing. 2: it is too heavy for one. */
export type Fingers = 1 | 2 | undefined;

/** What moving fingers do to a node, unless it is fixed or there are too many or too few of them. */
export function gripped(node: Node, fingers: Fingers, act: Act): Act {
  let leader: Touch | undefined;
  return event => {
    const count = event.touches.length;
    if (node.state.isNotMove || (fingers === 1 && count > 1) || (fingers === 2 && count < 2)) return;
    // Two fingers carry it no faster than one.
    if (!leader?.down) leader = event.touch;
    if (fingers !== 2 || event.touch === leader) act(event);
  };
}

export interface Carrying {
  /** The axes on which it moves. */
  along?: 'x' | 'y' | 'xy' | '';
  within?: Bounds;
  /** After every step that was taken. */
  moved?: Act;
}

/** Takes nodes along with the finger, as long as the first one stays within the bounds. */
export const carrying =
  ([node, ...others]: Node[], { along = 'xy', within = () => true, moved = nothing }: Carrying = {}): Act =>
  event => {
    const { x, y } = event.touch.delta;
    if (!within({ x: node.x + x, y: node.y + y }, node)) return;
    for (const each of [node, ...others])
      each.moveTo(along.includes('x') ? each.x + x : each.x, along.includes('y') ? each.y + y : each.y);
    moved(event);
  };

/** What a drop is for: gives what the node has reached, or nothing. */
export type Goal<Found> = (node: Node) => Found | false | undefined;

/** The first of these that the node lies on. */
export const onto =
  <Target extends Shape>(...targets: Target[]): Goal<Target> =>
  node =>
    targets.find(target => overlap(node, target));

export const off =
  (cover: Shape): Goal<true> =>
  node =>
    !overlap(node, cover);

/** For drops that are about two other things. */
export const touching =
  (a: Shape, b: Shape): Goal<true> =>
  () =>
    overlap(a, b);

export const apart =
  (a: Shape, b: Shape): Goal<true> =>
  () =>
    !overlap(a, b);

export interface Dragging extends Carrying, Hearing {
  /** The node that the finger takes hold of, when it is another one. */
  by?: Node;
  fingers?: Fingers;
  /** Shared by things of which only one can be dragged at a time. */
  guard?: OneFinger;
  /** Goes on when the level is over. */
  forEver?: boolean;
  start?: Act;
  /** When the finger never moved; without it, that is a drop like any other. */
  tap?: Act;
  /** The way back after a miss, in seconds. */
  back?: number | 'never';
  miss?: Act;
}

/** A thing to drag somewhere; where it has come is judged when the finger lifts. */
export function drag<Found>(
  node: Node,
  goal: Goal<Found>,
  hit: (event: TouchEvent, found: Found) => void,
  { by, fingers, guard, forEver, start, tap, back = 0, miss = wrong, ...how }: Dragging = {},
) {
  const carried = by ? [node, by] : [node];
  settle(...carried);
  const drop: Act = event => {
    const found = goal(node);
    if (found) return hit(event, found);
    if (back !== 'never') for (const each of carried) goHome(each, back);
    miss(event);
  };
  const release: Act = event => {
    if (!node.state.isNotMove) (tap && event.touch.isTap ? tap : drop)(event);
  };
  const heard = forEver ? (act: Act) => act : whilePlaying;
  const reactions = { start, move: heard(gripped(node, fingers, carrying(carried, how))), release: heard(release) };
  listen(by ?? node, guard ? guard.only(reactions) : reactions, how);
}

export type Pulling = Carrying & Hearing & Pick<Dragging, 'by' | 'fingers'>;

/** A thing that moves with the finger and stays where it is left. */
export function pull(node: Node, { by = node, fingers, ...how }: Pulling = {}) {
  const carried = by === node ? [node] : [node, by];
  listen(by, { move: whilePlaying(gripped(node, fingers, carrying(carried, how))) }, how);
}

/** No further than the next screen. */
const beside: Bounds = ({ x, y }) => Math.abs(x) <= AREA.width && Math.abs(y) <= AREA.height;

/** A layer that any drag over the level moves sideways, to show what is parked beyond its edges. */
export function pan(layer: Node, { fingers, forEver, ...how }: Carrying & Pick<Dragging, 'fingers' | 'forEver'> = {}) {
  const move = gripped(layer, fingers, carrying([layer], { along: 'x', within: beside, ...how }));
  listen(theLevel().node, { move: forEver ? move : whilePlaying(move) });
}
