import { forEachAnyway } from './anyway.ts';
import { birth } from './events.ts';
import { centre, corners, distance, holds, minus, NO_WAY, type Point, samePoint } from './geometry.ts';
import { Label } from './label.ts';
import type { Node } from './node.ts';
import { isDrawnAt } from './silhouettes.ts';
import { Sprite } from './sprite.ts';
import { playTime } from './timers.ts';

/** Whoever lies still for so many seconds is a thumb that only holds the phone. */
const THUMB = 1;

/** One finger from landing to lifting. Places are the world's; they stay readable after the lift. */
export class Touch {
  readonly born = birth();
  /** When it landed, or moved last. */
  since = playTime();
  previous: Point;
  location: Point;
  /** The finger is on the screen; false from its release on. */
  down = true;
  /** It belongs to a longer press, or to a gesture of two fingers: its release is no tap. */
  spent = false;
  /** The furthest that it has been from where it landed. */
  reach = 0;
  /** How much of the first move was held back to let a trembling finger tap. */
  heldBack = NO_WAY;

  constructor(
    readonly id: number,
    readonly start: Point,
  ) {
    this.previous = this.location = start;
  }

  get delta() {
    return minus(this.location, this.previous);
  }

  /** It has not moved since it landed. */
  get rests() {
    return samePoint(this.start, this.location);
  }

  get isThumb() {
    return playTime() - this.since >= THUMB;
  }

  /** It is moving something. */
  get isAtWork() {
    return !this.rests && !this.isThumb;
  }

  /** At its release: the finger never moved. */
  get isTap() {
    return !this.spent && samePoint(this.start, this.previous);
  }
}

export const touchKinds = ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const;
export type TouchKind = (typeof touchKinds)[number];

export class TouchEvent {
  stopped = false;
  /** Whose listeners are being called. */
  current: Node;

  constructor(
    readonly kind: TouchKind,
    readonly touch: Touch,
    /** The finger that the event is about; in a move, then all others that are down, thumbs last. */
    readonly touches: readonly Touch[],
    /** The node on which the touch began. */
    readonly target: Node,
  ) {
    this.current = target;
  }

  /** Spares the other nodes; the listeners of this one all hear it. */
  stop() {
    this.stopped = true;
  }
}

/** Listens to a touch on its way down to the node under the finger, before that node hears of it. */
export const onTheWayDown = (kind: TouchKind) => `${kind} on the way down`;

/** A finger that wandered less than this many pixels since it landed has not moved. */
const TREMBLE = 15;

/** Seconds and pixels within which two taps are one double tap. */
const DOUBLE_TAP = { time: 0.5, way: 40 };

export interface Tap {
  /** When the finger was lifted, and where. */
  time: number;
  place: Point;
}

/** What is touched there now may be meant for what was there at the first tap. */
export const isDouble = ({ time, place }: Tap, point: Point) =>
  playTime() - time < DOUBLE_TAP.time && distance(place, point) < DOUBLE_TAP.way;

interface Finger {
  touch: Touch;
  target: Node;
  moving: boolean;
  /** The one that it came to help, on a node that asks for two. */
  helps?: Finger;
  /** Nobody is told when it lands and lifts, only of its moves. */
  isSilent: boolean;
}

interface News {
  kind: 'down' | 'move' | 'up' | 'lost';
  id: number;
  point: Point;
}

let news: News[] = [];
const fingers = new Map<number, Finger>();
let lastTap: Tap = { time: Number.NEGATIVE_INFINITY, place: { x: 0, y: 0 } };
/** The one that led away from the last scene. */
let farewell = lastTap;

export function feedTouch(kind: News['kind'], id: number, point: Point) {
  news.push({ kind, id, point });
}

export const hasTouches = () => news.length > 0;

/** Forgets the fingers that are down: their nodes are gone. */
export function dropTouches() {
  fingers.clear();
  farewell = lastTap;
}

const listens = (node: Node) => node.hears(...touchKinds, ...touchKinds.map(onTheWayDown));

const isInside = (node: Node, point: Point) => holds(node.frame, node.localPoint(point));

/** So far beside a thing a finger still means it. */
const BESIDE = 20;

/** A mere place is as large as it says, and nobody aims at what can't be seen. */
function gripOf(node: Node) {
  const isSeen = node.opacity > 0 && (node.get(Sprite) ?? node.get(Label));
  return node.leastGrip ?? (isSeen ? BESIDE : 0);
}

/** The node is under the finger, or just beside it. */
export function isOver(node: Node, point: Point) {
  const { frame } = node;
  const { x, y } = minus(node.localPoint(point), centre(frame));
  // However small a thing is shown, a finger is as thick as ever.
  const { x: a, y: b } = node.localStep({ x: 1, y: 0 });
  const pixel = Math.hypot(a, b);
  const grip = gripOf(node);
  const reach = (size: number) => Math.max(size / 2 + Math.min(grip, BESIDE) * pixel, (grip / 2) * pixel);
  return Math.abs(x) <= reach(frame.width) && Math.abs(y) <= reach(frame.height);
}

/** All that listens to touches there, from front to back: also small things beside the point. */
function* within(point: Point, node: Node): Generator<Node> {
  if (!node.active || (node.clips && !isInside(node, point))) return;
  for (const child of [...node.layers].reverse()) yield* within(point, child);
  if (listens(node) && isOver(node, point)) yield node;
}

/** The other one carries it, or lies behind all of it. */
const standsOn = (thing: Node, ground: Node) =>
  pathTo(thing).includes(ground) || corners(thing.worldBox).every(corner => isInside(ground, corner));

function nearest(point: Point, things: Node[]): Node | undefined {
  const away = (thing: Node) => distance(point, centre(thing.worldBox));
  return things.sort((a, b) => away(a) - away(b))[0];
}

/** One sees some of it there. */
const isSeenAt = (node: Node, point: Point): boolean =>
  isDrawnAt(node, point) || node.children.some(child => child.active && isSeenAt(child, point));

/** A place of its own, like a lock on a door, is seen with what it lies on. */
const isPlaceOn = (picture: Node | undefined, node: Node, point: Point) =>
  picture?.get(Sprite) !== undefined && !node.get(Sprite) && isDrawnAt(picture, point);

/** Nothing of the node is seen on the way between the points; what is thinner than 8 pixels may be missed. */
function isFree(node: Node, from: Point, to: Point) {
  const steps = Math.ceil(distance(from, to) / 8) || 1;
  const way = minus(to, from);
  const places = Array.from({ length: steps }, (_, step) => ({
    x: from.x + (way.x * step) / steps,
    y: from.y + (way.y * step) / steps,
  }));
  return !places.some(place => isSeenAt(node, place));
}

/** The point lies beside what the picture shows; a hole in its middle belongs to it, as the face belongs to a wig. */
function isBeside(node: Node, point: Point) {
  const { frame, worldBox } = node;
  const middle = minus(node.localPoint(point), centre(frame));
  if (!node.get(Sprite) || (Math.abs(middle.x) < frame.width / 4 && Math.abs(middle.y) < frame.height / 4))
    return false;
  const { x, y, width, height } = worldBox;
  const edges = [
    { x, y: point.y },
    { x: x + width, y: point.y },
    { x: point.x, y },
    { x: point.x, y: y + height },
  ];
  return edges.some(edge => isFree(node, point, edge));
}

const areaOf = ({ worldBox: { width, height } }: Node) => width * height;

const eighths = [0, 1, 2, 3, 4, 5, 6, 7].map(eighth => (eighth * Math.PI) / 4);

/** Something of the node is seen just beside the point. */
const isNear = (node: Node, { x, y }: Point) =>
  eighths.some(angle => isSeenAt(node, { x: x + BESIDE * Math.cos(angle), y: y + BESIDE * Math.sin(angle) }));

/**
 * The front-most node under the point that listens to touches. What is small is taken from beside it as well, when
 * nothing lies there but the ground on which it stands; and through the empty margin of a picture a finger reaches what
 * one sees there, unless that is the ground.
 */
export function nodeUnder(point: Point, scene: Node): Node | undefined {
  const beside: Node[] = [];
  let front: Node | undefined;
  for (const node of within(point, scene)) {
    if (front) {
      // Beside a thing one means that, rather than something larger behind it, or something that can't be dragged.
      const isFirm = front.hears('touchmove') && !node.hears('touchmove');
      if (areaOf(node) > areaOf(front) || (isFirm && isNear(front, point))) continue;
      const isSeen = isSeenAt(node, point) || isPlaceOn(node.parent, node, point);
      if (isSeen && !standsOn(front, node)) return node;
    } else if (isInside(node, point)) {
      const onIt = beside.filter(thing => standsOn(thing, node));
      if (onIt.length) return nearest(point, onIt);
      if (!isBeside(node, point)) return node;
      front = node;
    } else beside.push(node);
  }
  return front ?? nearest(point, beside);
}

/** From the scene's root down to the node. */
function pathTo(node: Node) {
  const path = [node];
  while (path[0].parent) path.unshift(path[0].parent);
  return path;
}

function deliver(event: TouchEvent, path: Node[]) {
  const tell = (node: Node, name: string) => {
    if (event.stopped) return;
    event.current = node;
    node.emit(name, event, event.touch.born);
  };
  forEachAnyway(path, node => tell(node, onTheWayDown(event.kind)));
  forEachAnyway(path.reverse(), node => tell(node, event.kind));
}

const send = (kind: TouchKind, { touch, target }: Finger, others: Touch[] = []) =>
  deliver(new TouchEvent(kind, touch, [touch, ...others], target), pathTo(target));

/** Called on an event's way down: who stands further down hears no more of it, and sees the touch go. */
export function withdraw(event: TouchEvent) {
  const { touch, target, current } = event;
  event.stop();
  const path = pathTo(target);
  deliver(new TouchEvent('touchcancel', touch, [touch], target), path.slice(path.indexOf(current) + 1));
}

/** The finger that waits for a second one, which may then land anywhere. */
function lonely() {
  const all = [...fingers.values()];
  const isLonely = (finger: Finger) =>
    !finger.touch.isThumb && !finger.helps && !all.some(({ helps }) => helps === finger);
  return all.find(finger => finger.target.asksForTwo && finger.target.alive && isLonely(finger));
}

/** A finger is moving it already. */
const isInHand = (node: Node) => [...fingers.values()].some(({ target, touch }) => target === node && touch.isAtWork);

/** The scene is told this before it is known on what the finger lands. */
export const LANDING = 'a finger lands';

function land({ id, point }: News, scene: Node) {
  // The second half of a double tap is not meant for the scene that the first half has brought there.
  if (isDouble(farewell, point)) return;
  scene.emit(LANDING);
  const helps = lonely();
  const target = helps?.target ?? nodeUnder(point, scene);
  // Beyond the play area only what bleeds is to be seen.
  if (!target || !(target.bleeds || isInside(scene, point))) return;
  const isSilent = helps !== undefined || isInHand(target);
  const finger: Finger = { touch: new Touch(id, point), target, moving: false, helps, isSilent };
  fingers.set(id, finger);
  finger.touch.spent = isSilent;
  if (helps) helps.touch.spent = true;
  if (!isSilent) send('touchstart', finger);
}

function lift({ id, kind, point }: News) {
  const finger = fingers.get(id);
  if (!finger) return;
  const { touch, target } = finger;
  fingers.delete(id);
  touch.down = false;
  touch.previous = touch.location;
  touch.location = point;
  touch.heldBack = NO_WAY;
  lastTap = { time: playTime(), place: point };
  if (finger.isSilent) return;
  const over = kind === 'up' && target.alive && isOver(target, point);
  send(over ? 'touchend' : 'touchcancel', finger);
}

/** Moves all fingers at once and then tells of each, so that every event sees where all of them are. */
function moveFingers(places: Map<number, Point>) {
  const moved: Finger[] = [];
  for (const [id, finger] of fingers) {
    const { touch } = finger;
    const place = places.get(id);
    touch.previous = touch.location;
    touch.heldBack = NO_WAY;
    if (!place || samePoint(place, touch.location)) continue;
    const way = distance(place, touch.start);
    if (!finger.moving && way < TREMBLE) continue;
    if (!finger.moving) {
      const held = TREMBLE / way;
      touch.heldBack = { x: (place.x - touch.start.x) * held, y: (place.y - touch.start.y) * held };
    }
    finger.moving = true;
    touch.location = place;
    touch.reach = Math.max(touch.reach, way);
    touch.since = playTime();
    moved.push(finger);
  }
  const lately = [...fingers.values()].map(finger => finger.touch).sort((a, b) => b.since - a.since);
  forEachAnyway(moved, finger => {
    // Who is left alone by the finger that it helped has nothing to do any more.
    if (finger.helps && !finger.helps.touch.down) return;
    const others = lately.filter(touch => touch !== finger.touch);
    send('touchmove', finger, others);
  });
}

/** What the fingers did, in its order. Each gives at most one move a frame, and always before its release. */
function* gathered(news: News[], scene: () => Node): Generator<() => void> {
  const places = new Map<number, Point>();
  for (const item of news) {
    const { kind, id, point } = item;
    if (kind === 'move') {
      places.set(id, point);
      continue;
    }
    const last = places.get(id);
    places.delete(id);
    if (last) yield () => moveFingers(new Map([[id, last]]));
    yield () => (kind === 'down' ? land(item, scene()) : lift(item));
  }
  if (places.size) yield () => moveFingers(places);
}

export function deliverTouches(scene: () => Node) {
  const now = news;
  news = [];
  forEachAnyway(gathered(now, scene), act => act());
}
