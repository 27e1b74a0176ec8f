import { fadeOut } from '../../engine/actions.ts';
import { NO_WAY, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { stage } from '../../engine/scenes.ts';
import { playTime } from '../../engine/timers.ts';
import { nodeUnder, passOn, type Touch, type TouchEvent, TREMBLE } from '../../engine/touches.ts';
import type { Level } from '../Level.ts';
import { type Act, inTurn, nothing, onPurpose, theLevel, whilePlaying } from './acts.ts';
import { carrying } from './drag.ts';
import { type Hearing, isAlone, listen, OneFinger } from './fingers.ts';
import { settle, stayInReach } from './home.ts';
import { overlap } from './overlap.ts';

declare module '../../engine/node.ts' {
  interface NodeState {
    /** Rubbing it has succeeded; a level that clears this lets it happen again. */
    isRubOver?: boolean;
  }
}

/** Counts the strokes of a rubbing finger: its first way counts, and so does every turning back. */
export class Strokes {
  count = 0;
  private way: Point = NO_WAY;
  /** How far it has come since it last went on that way. */
  private turned: Point = NO_WAY;

  /** Only what leads sideways counts, or with `anyWay` anything. */
  constructor(private anyWay = false) {}

  /** Takes the finger's next step; tells whether it is on a new stroke, which `add` then counts. */
  follow({ touch: { delta } }: TouchEvent) {
    const x = this.turned.x + delta.x;
    const y = this.anyWay ? this.turned.y + delta.y : 0;
    const goesOn = x * this.way.x + y * this.way.y > 0;
    this.turned = goesOn ? NO_WAY : { x, y };
    return Math.hypot(this.turned.x, this.turned.y) > TREMBLE;
  }

  add() {
    this.way = this.turned;
    this.turned = NO_WAY;
    return ++this.count;
  }

  /** Whatever way the finger lands again, that is a new stroke. */
  lift() {
    this.way = this.turned = NO_WAY;
  }

  reset() {
    this.count = 0;
    this.lift();
  }
}

const isPartOf = (place: Node, node?: Node) => node !== undefined && [...place.branch()].includes(node);

/** What the finger has come over. */
const under = (finger: Touch) => nodeUnder(finger.location, stage());

/** What there is to rub in each level, by the place where a finger does so. */
const rubbed = new WeakMap<Level, Map<Node, Node>>();

/** Who wipes one way only lifts, and is back within so many seconds. */
const AGAIN = 1;

/**
 * Who rubs something off often begins beside it. So a finger that carries nothing and turns back over such a place, or
 * comes over it again, means that, whatever it has landed on.
 */
function alsoFromBeside(place: Node, thing = place) {
  const level = theLevel();
  const known = rubbed.get(level);
  if (known) return known.set(place, thing);
  const places = new Map([[place, thing]]);
  rubbed.set(level, places);
  const isRubbed = (node?: Node) => [...places].some(([place, { state }]) => !state.isRubOver && isPartOf(place, node));
  /** The finger that was over one of them last. */
  let last: Touch | undefined;
  const comeOver: Act = event => {
    const { target, touch } = event;
    const rubs = isRubbed(target);
    if (touch.hasCarried || !(rubs || isRubbed(under(touch)))) return;
    const isBack = touch.hasTurned || (last && !last.down && playTime() - last.since < AGAIN);
    last = touch;
    // On open ground it moves the whole picture, or draws on it.
    const isGround = target === level.node && target.hears('touchmove');
    if (isBack && !rubs && !isGround && isAlone(event)) passOn(event);
  };
  listen(level.node, { move: whilePlaying(onPurpose(comeOver)) }, { first: true, shared: true });
}

export interface Rubbing extends Hearing {
  start?: Act;
  /** For a finger that never moved. */
  tap?: Act;
  /** When it gave up after a few strokes, and so was meant to drag the thing away. */
  pulled?: Act;
  /** With every step of the finger, before it is counted. */
  moved?: Act;
  release?: Act;
  /** With every stroke that counts, the how-manieth it is: so that one sees it working. */
  counted?: (strokes: number) => void;
  /** Only strokes over something count. */
  over?: () => boolean;
  /** Up and down or round in circles is as good as to and fro. */
  anyWay?: boolean;
  /** The strokes of several touches add up. */
  lasting?: boolean;
}

/** One finger, to and fro: does something with the last of so many strokes. */
export function rub(node: Node, count: number, done: Act, how: Rubbing = {}) {
  stroke(node, count, done, how);
  alsoFromBeside(node);
}

function stroke(node: Node, count: number, done: Act, how: Rubbing) {
  const {
    start = nothing,
    moved = nothing,
    tap = nothing,
    pulled = nothing,
    release = nothing,
    counted = () => {},
    ...judging
  } = how;
  const { over = () => true, anyWay, lasting, ...hearing } = judging;
  const { state } = node;
  const strokes = new Strokes(anyWay);
  /** Those of the finger that is down. */
  let own = 0;
  state.isRubOver = false;
  const move = whilePlaying(event => {
    moved(event);
    if (!strokes.follow(event) || !over()) return;
    own++;
    const stroke = strokes.add();
    if (state.isRubOver) return;
    counted(stroke);
    if (stroke !== count) return;
    strokes.reset();
    // Who has come to the end has not given up.
    own = Number.POSITIVE_INFINITY;
    state.isRubOver = true;
    done(event);
  });
  const pull = whilePlaying(onPurpose(pulled));
  const end: Act = event => {
    const isPull = own < 4;
    if (lasting && !state.isRubOver) strokes.lift();
    else strokes.reset();
    release(event);
    if (event.touch.isTap) tap(event);
    else if (isPull && !event.touch.spent) pull(event);
  };
  const begin: Act = event => {
    own = 0;
    start(event);
  };
  listen(node, new OneFinger().only({ start: begin, move, release: end }), hearing);
}

/** A tool that the finger drags to and fro over something: does something with the last of so many strokes. */
export function scrub(tool: Node, target: Node, count: number, done: Act, how: Rubbing = {}) {
  const over = () => overlap(tool, target);
  settle(tool);
  const release = inTurn(
    whilePlaying(() => stayInReach(tool)),
    how.release ?? nothing,
  );
  stroke(tool, count, done, { moved: carrying([tool]), over, ...how, release });
}

interface Wearing {
  /** How much opacity a step of the finger takes … */
  step?: number;
  /** … until no more than this is left. */
  rest?: number;
}

/** Long enough steps of one finger wear the node away; when only the rest is left, the next one does something, once. */
export function wiping(node: Node, gone: Act, { step = 2, rest = 119 }: Wearing = {}): Act {
  const { state } = node;
  // A slow finger takes several events for one step.
  let way = NO_WAY;
  return whilePlaying(event => {
    if (state.isRubOver) return;
    if (node.opacity > rest) {
      const { x, y } = event.touch.delta;
      way = { x: way.x + x, y: way.y + y };
      if (Math.hypot(way.x, way.y) <= 7) return;
      way = NO_WAY;
      node.opacity = Math.max(0, node.opacity - step);
    } else if (node.opacity) {
      state.isRubOver = true;
      gone(event);
    }
  });
}

export interface Wiping extends Wearing, Hearing {
  /** Where the finger rubs, when that is another node. */
  by?: Node;
  /** The rest fades away in so many seconds; 0 is at once. */
  fade?: number;
  /** For a finger that never moved. */
  tap?: Act;
  /** Whenever the finger lifts and it is still there. */
  release?: Act;
}

/**
 * A finger wipes the thing away, which is over before the finger lifts. Of several that lie side by side it wipes whatever
 * it comes over, wherever among them it has landed.
 */
export function wipe(
  things: Node | Node[],
  gone: Act,
  { by, fade = 0.3, tap = nothing, release = nothing, ...how }: Wiping = {},
) {
  const wipers = [things].flat().map(thing => {
    const vanish = () => {
      if (fade) thing.run(fadeOut(fade));
      else thing.opacity = 0;
    };
    return { thing, place: by ?? thing, wear: wiping(thing, inTurn(vanish, gone), how) };
  });
  const isMeant = (place: Node, event: TouchEvent) => wipers.length === 1 || isPartOf(place, under(event.touch));
  const move: Act = event => {
    for (const { place, wear } of wipers) if (!place.state.isRubOver && isMeant(place, event)) wear(event);
  };
  const lifted = whilePlaying(release);
  const end: Act = event => {
    lifted(event);
    if (event.touch.isTap) tap(event);
  };
  const reactions = new OneFinger().only({ move, release: end });
  for (const { place, thing } of wipers) {
    listen(place, reactions, how);
    alsoFromBeside(place, thing);
  }
}

/** So much paler with every stroke or tap: `{ counted: fading(mud, 20) }`. */
export const fading = (thing: Node, step: number) => (count: number) => {
  thing.opacity = 255 - step * count;
};
