import { isGround } from '../../engine/aim.ts';
import { boxAround, corners, distance, minus, NO_WAY, type Point, samePoint, sides } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { AREA } from '../../engine/scenes.ts';
import { playTime } from '../../engine/timers.ts';
import { eventNow, type Touch, type TouchEvent } from '../../engine/touches.ts';
import type { Level } from '../Level.ts';
import { DECIDED } from '../played.ts';
import { nudge, stir } from '../Springs.ts';
import {
  type Act,
  forgiven,
  isCutOff,
  looksAround,
  nothing,
  onPurpose,
  progress,
  theLevel,
  whilePlaying,
  wrong,
} from './acts.ts';
import { type Bounds, whollyInFrame } from './boxes.ts';
import { type Fingers, type Hearing, isAlone, joinFingers, listen, OneFinger } from './fingers.ts';
import { answerCalls, anywhere, type Goal } from './goals.ts';
import { catchOnItsWay, goHome, goTo, pickUp, restingPlace, sendOn, settle, stayInReach } from './home.ts';
import { kindly, liesOnAnother, overlap } from './overlap.ts';
import { endShow } from './show.ts';

/** What moving fingers do to a node, unless it is fixed or there are too many or too few of them. */
export function gripped(node: Node, fingers: Fingers, act: Act): Act {
  let lastStep = Number.NEGATIVE_INFINITY;
  return event => {
    const { touches } = event;
    if (node.state.isNotMove || (fingers === 1 && !isAlone(event)) || (fingers === 2 && touches.length < 2)) return;
    if (fingers === 2) {
      joinFingers(event);
      // Two fingers carry a thing no faster than one.
      if (lastStep === playTime()) return;
      lastStep = playTime();
    }
    act(event);
  };
}

interface Carrying {
  /** The axes on which it moves. */
  along?: 'x' | 'y' | 'xy' | '';
  within?: Bounds;
  /** After every step that was taken. */
  moved?: Act;
}

/** Ways back into the bounds for what stands up to 30 pixels outside, the shortest first. */
const detours = [...Array(31).keys()]
  .flatMap(pixels => sides.map(({ x, y }) => ({ x: pixels * x, y: pixels * y })))
  .sort((a, b) => Math.hypot(a.x, a.y) - Math.hypot(b.x, b.y));

/** Tells of steps whether the bounds allow them. Who stands slightly outside may go along the bound, and in. */
function allowed(within: Bounds, node: Node) {
  const stands = (step: Point, detour: Point) =>
    within({ x: node.x + step.x + detour.x, y: node.y + step.y + detour.y }, node);
  const detour = detours.find(each => stands(NO_WAY, each)) ?? NO_WAY;
  return (step: Point) => stands(step, detour);
}

/** What the bounds leave of a step: the way up to the bound, however fast the finger goes, and then the way along it. */
function stepWithin(within: Bounds, node: Node, { x, y }: Point): Point {
  const isAllowed = allowed(within, node);
  const goOn = (step: Point, to: Point) => {
    const rest = minus(to, step);
    const length = Math.ceil(Math.hypot(rest.x, rest.y));
    for (let pixels = length; pixels > 0; pixels--) {
      const next = { x: step.x + (rest.x * pixels) / length, y: step.y + (rest.y * pixels) / length };
      if (isAllowed(next)) return next;
    }
    return step;
  };
  const straight = goOn(NO_WAY, { x, y });
  const across = goOn(straight, { x, y: straight.y });
  return goOn(across, { x: across.x, y });
}

/** Takes nodes along with the finger, as far as the first one stays within the bounds. */
export const carrying =
  ([node, ...others]: Node[], { along = 'xy', within, moved = nothing }: Carrying = {}): Act =>
  event => {
    const { x, y } = node.parent!.localStep(event.touch.delta);
    const way = { x: along.includes('x') ? x : 0, y: along.includes('y') ? y : 0 };
    const step = within ? stepWithin(within, node, way) : way;
    const goes = !samePoint(step, NO_WAY);
    if (!goes && !samePoint(way, NO_WAY)) return;
    event.touch.hasCarried ||= goes;
    for (const each of [node, ...others]) {
      pickUp(each);
      each.moveTo(each.x + step.x, each.y + step.y);
    }
    moved(event);
  };

/** For what is pulled away: it stays in the frame, off the question. */
export const inSight = { within: whollyInFrame };

export interface Dragging extends Carrying, Hearing {
  /** The node that the finger takes hold of, when it is another one. */
  by?: Node;
  /** Shared by things of which only one can be dragged at a time; otherwise each has a finger of its own. */
  guard?: OneFinger;
  start?: Act;
  /** When the finger never moved; without it, that is a drop like any other. */
  tap?: Act;
  /** The way back after a miss, in seconds. */
  back?: number | 'never';
  miss?: Act;
}

/** Whether the thing has to do with what is happening: it touches what a finger does that to, or a tool does it alone. */
function hasPart(thing: Node, isTool: boolean) {
  const target = eventNow()?.target;
  return target ? !isGround(target) && overlap(thing, target) : isTool;
}

/**
 * Goes on carrying it; but what one finger holds while another one solves the puzzle is put away, or it would hang in the
 * air, unless the level itself has sent it somewhere.
 */
function untilSolved(node: Node, carry: Act, isTool: boolean, putAway: () => void): Act {
  /** The finger that has it, and where it is by now. */
  let held: { touch: Touch; at: Point } | undefined;
  theLevel().node.once(DECIDED, () => {
    const isHeld = held?.touch.down && samePoint(held.at, restingPlace(node)) && !node.state.isNotMove;
    if (isHeld && !hasPart(node, isTool)) putAway();
  });
  return event => {
    carry(event);
    held = { touch: event.touch, at: node.position };
  };
}

/** Who hasn't moved it so far has brought it nowhere. */
const FAR = 90;

/** A thing to drag somewhere; where it has come is judged when the finger lifts. */
export function drag<Found>(
  node: Node,
  goal: Goal<Found>,
  hit: (event: TouchEvent, found: Found) => void,
  { by, guard = new OneFinger(), start, tap, back = 0, miss = wrong, ...how }: Dragging = {},
) {
  const carried = by ? [node, by] : [node];
  settle(...carried);
  let taken = carried.map(restingPlace);
  const take: Act = event => {
    taken = carried.map(restingPlace);
    carried.forEach(catchOnItsWay);
    start?.(event);
  };
  /** Whoever has brought it from afar, and only just missed the place, has meant that, if he hasn't hit something else. */
  const nearly = (event: TouchEvent) => {
    if (distance(node.position, node.state.startPos!) < FAR || liesOnAnother(carried)) return;
    return kindly(node, node.parent!.worldPoint(taken[0]), () => {
      how.moved?.(event);
      return goal(node);
    });
  };
  /** Back to where it was taken. */
  const putBack = (seconds: number) => {
    for (const [index, each] of carried.entries()) goTo(each, taken[index], seconds);
  };
  /** It has reached its goal, or made room for something else, and would undo that on its way back. */
  const isNeededThere = () => {
    const isReachedAt = ({ x, y }: Point) => {
      node.moveTo(x, y);
      return Boolean(goal(node));
    };
    const [before, now] = [taken[0], node.position].map(isReachedAt);
    return now && !before;
  };
  const drop: Act = event => {
    // What one finger has brought to its end can't be dropped once more by another.
    if (!event.current.alive) return;
    // Wherever a finger is cut off, it has brought the thing nowhere, unless any place will do; and that isn't wrong.
    const isDropped = goal === anywhere || !isCutOff(event);
    const found = isDropped && (goal(node) || nearly(event));
    const stay = () => stayInReach(by ?? node, undefined, carried);
    if (found) {
      // What another finger has set going would be seen in the solved picture.
      endShow();
      hit(event, found);
      // Nothing comes of it: there it lies.
      if (hit === nothing) stay();
      return;
    }
    // A tool has done its work with that last step, and may be used up by it.
    if (theLevel().gameOver || node.state.isNotMove) return;
    if (!isDropped) {
      putBack(0);
      how.moved?.(event);
    }
    if (back === 'never') stay();
    else for (const each of carried) goHome(each, back);
    (isDropped ? miss : forgiven(miss))(event);
    if (isDropped) panoramas.get(theLevel())?.peek(event);
  };
  const release: Act = event => {
    if (node.state.isNotMove) return;
    if (!tap || !event.touch.isTap || isCutOff(event)) return drop(event);
    carried.forEach(sendOn);
    // Where a tap costs nothing, one sees by it that the thing is loose: a word of the prompt, say.
    if (tap === nothing) stir(node);
    tap(event);
  };
  const carry = gripped(node, how.fingers, carrying(carried, how));
  const isTool = how.moved !== undefined && how.moved !== nothing;
  const staysThere = back === 'never' || goal === anywhere;
  const putAway = () => isNeededThere() || putBack(0.2);
  const move = staysThere ? carry : untilSolved(node, carry, isTool, putAway);
  const reactions = { start: take, move: whilePlaying(move), release: whilePlaying(release) };
  listen(by ?? node, guard.only(reactions, how.fingers), how);
  if (goal.placesFor) answerCalls(node, ...goal.placesFor(node));
}

export type Pulling = Carrying & Hearing & Pick<Dragging, 'by' | 'guard'>;

/** A thing that moves with the finger and stays where it is left, or several. */
export function pull(things: Node | Node[], { by, guard, fingers, ...how }: Pulling = {}) {
  for (const thing of [things].flat()) {
    const carried = by ? [thing, by] : [thing];
    settle(...carried);
    const letGo = () => {
      if (thing.state.isNotMove) return;
      carried.forEach(sendOn);
      stayInReach(by ?? thing, undefined, carried);
    };
    const reactions = {
      start: () => carried.forEach(catchOnItsWay),
      move: whilePlaying(gripped(thing, fingers, carrying(carried, how))),
      release: whilePlaying(letGo),
    };
    listen(by ?? thing, (guard ?? new OneFinger()).only(reactions, fingers), { fingers, ...how });
  }
}

/** No further than the next screen. */
const beside: Bounds = ({ x, y }) => Math.abs(x) <= AREA.width && Math.abs(y) <= AREA.height;

/** A level where there is more to see: what pans it, and what shows for a moment that one can. */
const panoramas = new WeakMap<Level, { look: Act; peek: Act }>();

/** A finger that has gone so far may have landed there only to pan. */
const LOOK = 60;

/** Who has gone so far sideways, and hardly up or down, while he dragged something in vain, may have wanted to pan. */
const SWIPE = { least: 150, slant: 60 };
/** So far the picture then shows what lies beyond its edge. */
const PEEK = 50;

/** A layer that any drag over the level moves sideways, to show what is parked beyond its edges. */
export function pan(layer: Node, { fingers, ...how }: Carrying & Pick<Dragging, 'fingers'> = {}) {
  const bounds = { along: 'x', within: beside, ...how } as const;
  const carry = gripped(layer, fingers, carrying([layer], bounds));
  const { state } = layer;
  state.panned = boxAround([layer.position]);
  const look = whilePlaying(event => {
    const { x } = layer;
    carry(event);
    state.panned = boxAround([...corners(state.panned!), layer.position]);
    // Where there is nothing more to see, it was something else that the finger wanted.
    if (layer.x !== x && event.touch.reach > LOOK) looksAround(event);
  });
  const peek = whilePlaying(({ touch }) => {
    const { x, y } = minus(touch.location, touch.start);
    const way = { x: PEEK * Math.sign(x), y: 0 };
    const isSwipe = Math.abs(x) > SWIPE.least && Math.abs(y) < SWIPE.slant;
    // It swings a little further than that.
    if (isSwipe && bounds.within({ x: layer.x + 1.3 * way.x, y: layer.y }, layer)) nudge(layer, way);
  });
  const level = theLevel();
  panoramas.set(level, { look, peek });
  level.node.slides = fingers !== 2;
  listen(level.node, { move: look });
}

/** What stands firm lets a finger that lands on it pan. */
export const lookAround: Act = event => panoramas.get(theLevel())?.look(event);

/**
 * A step on the way: as soon as one of the two is let go on the other, something comes of it, and only once. It counts
 * like any other drop: also for a thing that is gone with it, and hears of no release any more.
 */
export function combine(one: Node, other: Node, combined: Act) {
  let isDone = false;
  const meet: Act = event => {
    if (isDone || !overlap(one, other)) return;
    isDone = true;
    progress(event);
    combined(event);
    if (!event.current.alive) wrong(event);
  };
  const release = whilePlaying(onPurpose(meet));
  for (const thing of [one, other]) listen(thing, new OneFinger().only({ move: nothing, release }));
}
