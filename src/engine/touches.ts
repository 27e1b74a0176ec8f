import { aimedAt, isInside, isOver } from './aim.ts';
import { forEachAnyway } from './anyway.ts';
import { birth } from './events.ts';
import { distance, minus, NO_WAY, type Point, samePoint } from './geometry.ts';
import { meansWhatHasGone, noteNewScene, noteTap } from './impatience.ts';
import type { Node } from './node.ts';
import { playTime } from './timers.ts';

/** Whoever lies still for so many seconds is a thumb that only holds the phone. */
const THUMB = 1;

/** So far a clumsy finger slides while it taps. */
const SLIDE = 30;

/** One finger from landing to lifting. Places are the world's; they stay readable after the lift. */
export class Touch {
  readonly born = birth();
  previous: Point;
  location: Point;
  /** Where it has been furthest from where it landed. */
  turningPoint: Point;
  /** The finger is on the screen; false from its release on. */
  down = true;
  /** It has had its say, in a longer press, a gesture of two fingers or a wrong move: its release is no tap. */
  spent = false;
  /** How much of the first move was held back to let a trembling finger tap. */
  heldBack = NO_WAY;
  /** Something has gone along with it. */
  hasCarried = false;
  /** Only while that is told: it did not lift, the system has taken it, for a call or a gesture of its own. */
  isLost = false;

  constructor(
    readonly id: number,
    readonly start: Point,
    /** When it landed, or moved last. */
    public since: number,
  ) {
    this.previous = this.location = this.turningPoint = start;
  }

  get delta() {
    return minus(this.location, this.previous);
  }

  get reach() {
    return distance(this.start, this.turningPoint);
  }

  /** It has turned back, or round. */
  get hasTurned() {
    return distance(this.turningPoint, this.location) >= SLIDE;
  }

  /** It has not moved since it landed. */
  get rests() {
    return samePoint(this.start, this.location);
  }

  /** It has hardly moved. */
  get isStill() {
    return this.reach < SLIDE;
  }

  get isThumb() {
    return playTime() - this.since >= THUMB;
  }

  /** It is moving something. */
  get isAtWork() {
    return !this.rests && !this.isThumb;
  }

  /** The finger never moved; who rubs and ends where he began has. */
  get isTap() {
    return !this.spent && this.reach === 0;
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
export const TREMBLE = 15;

interface Finger {
  touch: Touch;
  target: Node;
  /** The one that it came to help, on a node that asks for two. */
  helps?: Finger;
  /** Where that one was when this one landed, if it had had its say before. */
  restsAt?: Point;
  /** Nobody is told when it lands and lifts, only of its moves. */
  isSilent: boolean;
}

/** What a finger has done, and where. */
export interface TouchNews {
  /** It has landed, moved or lifted, or the system has taken it away. */
  kind: 'down' | 'move' | 'up' | 'lost';
  id: number;
  point: Point;
  ago: number;
}

let news: TouchNews[] = [];
const fingers = new Map<number, Finger>();

/** `ago`: for how many seconds a busy machine has not come to tell of it. */
export function feedTouch(kind: TouchNews['kind'], id: number, point: Point, ago = 0) {
  news.push({ kind, id, point, ago });
}

/** A finger that was just at work may go on at any moment. */
export const hasTouches = () => news.length > 0 || [...fingers.values()].some(({ touch }) => !touch.isThumb);

/** Who has landed or lifted by now and wasn't heard of yet did so while something lay over the game, and meant that. */
export function loseTouches() {
  const later = news.filter(({ kind }) => kind !== 'down');
  news = later.map(item => (item.kind === 'up' ? { ...item, kind: 'lost' } : item));
}

/** Forgets the fingers that are down: their nodes are gone, and others come to be seen now. */
export function dropTouches() {
  fingers.clear();
  noteNewScene();
}

const listens = (node: Node) => node.hears(...touchKinds, ...touchKinds.map(onTheWayDown));

/** All that listens to touches there, from front to back: also things beside the point. */
function* within(point: Point, node: Node): Generator<Node> {
  if (!node.active || (node.clips && !isInside(node, point))) return;
  for (const child of [...node.layers].reverse()) yield* within(point, child);
  if (listens(node) && isOver(node, point)) yield node;
}

/** All that a finger there may mean, from front to back. */
export const thingsUnder = (point: Point, scene: Node) => [...within(point, scene)];

/** Whom a finger there touches. */
export const nodeUnder = (point: Point, scene: Node) => aimedAt(point, thingsUnder(point, scene));

/** From the scene's root down to the node. */
function pathTo(node: Node) {
  const path = [node];
  while (path[0].parent) path.unshift(path[0].parent);
  return path;
}

let told: TouchEvent | undefined;

/** The event that is being told, for whoever wants to know which finger has brought something about. */
export const eventNow = () => told;

function deliver(event: TouchEvent, path: Node[]) {
  const around = told;
  told = event;
  const tell = (node: Node, name: string) => {
    if (event.stopped) return;
    event.current = node;
    node.emit(name, event, event.touch.born);
  };
  try {
    forEachAnyway(path, node => tell(node, onTheWayDown(event.kind)));
    forEachAnyway(path.reverse(), node => tell(node, event.kind));
  } finally {
    told = around;
  }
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

/** A finger is on it, or on something in it, and more than a thumb at rest. */
export const isTouched = (node: Node) =>
  [...fingers.values()].some(({ target, touch }) => !touch.isThumb && pathTo(target).includes(node));

/** The scene is told this before it is known on what the finger lands. */
export const LANDING = 'a finger lands';

/** One that is spent does not tap; one that is alone helps no other finger. */
function land({ id, point, ago }: Omit<TouchNews, 'kind'>, scene: Node, how?: 'spent' | 'alone') {
  const unheard = fingers.get(id);
  // A browser may have missed that it was lifted.
  if (unheard) lift({ id, kind: 'lost', point: unheard.touch.location });
  const landed = playTime() - ago;
  if (meansWhatHasGone(point, landed)) return;
  scene.emit(LANDING);
  const helps = how === 'alone' ? undefined : lonely();
  const target = helps?.target ?? nodeUnder(point, scene);
  // Beyond the play area only what bleeds is to be seen.
  if (!target || !(target.bleeds || isInside(scene, point))) return;
  const isSilent = helps !== undefined || isInHand(target);
  const restsAt = helps?.touch.spent ? helps.touch.location : undefined;
  const finger: Finger = { touch: new Touch(id, point, landed), target, helps, restsAt, isSilent };
  fingers.set(id, finger);
  finger.touch.spent = isSilent || how === 'spent';
  if (helps) helps.touch.spent = true;
  if (!isSilent) send('touchstart', finger);
}

/**
 * Called on an event's way down: from now on the finger is on what lies under it. That may hear of its moves, but hasn't
 * been tapped; and what it has been on so far sees it taken away.
 */
export function passOn(event: TouchEvent) {
  const { touch, current } = event;
  event.stop();
  land({ id: touch.id, point: touch.location, ago: 0 }, pathTo(current)[0], 'spent');
}

/** It could have helped once more, but has only tapped on something else, while the other one kept still. */
const tapsBeside = ({ touch, target, helps, restsAt }: Finger) =>
  restsAt !== undefined &&
  !touch.reach &&
  !touch.isThumb &&
  distance(restsAt, helps!.touch.location) < TREMBLE &&
  nodeUnder(touch.start, pathTo(target)[0]) !== target;

function lift({ id, kind, point }: Omit<TouchNews, 'ago'>) {
  const finger = fingers.get(id);
  if (!finger) return;
  const { touch, target } = finger;
  fingers.delete(id);
  touch.down = false;
  // Then it means what lies there.
  if (kind === 'up' && tapsBeside(finger)) {
    land({ id, point, ago: 0 }, pathTo(target)[0], 'alone');
    return lift({ id, kind, point });
  }
  touch.previous = touch.location;
  touch.location = point;
  touch.heldBack = NO_WAY;
  noteTap(touch.start);
  if (finger.isSilent) return;
  const over = kind === 'up' && target.alive && isOver(target, point);
  touch.isLost = kind === 'lost';
  send(over ? 'touchend' : 'touchcancel', finger);
  touch.isLost = false;
}

/** Moves all fingers at once and then tells of each, so that every event sees where all of them are. */
function moveFingers(places: Map<number, Point>) {
  const moved: Finger[] = [];
  for (const [id, finger] of fingers) {
    const { touch } = finger;
    const place = places.get(id);
    touch.previous = touch.location;
    touch.heldBack = NO_WAY;
    if (!place) continue;
    if (samePoint(place, touch.location)) continue;
    const way = distance(place, touch.start);
    if (!touch.reach) {
      if (way < TREMBLE) continue;
      const held = TREMBLE / way;
      touch.heldBack = { x: (place.x - touch.start.x) * held, y: (place.y - touch.start.y) * held };
    }
    touch.location = place;
    if (way > touch.reach) touch.turningPoint = place;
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
function* gathered(news: TouchNews[], scene: () => Node): Generator<() => void> {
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
