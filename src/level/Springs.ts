import { click } from '../core/AudioManager.ts';
import { Button } from '../engine/button.ts';
import { Component } from '../engine/component.ts';
import { centre, holds, minus, NO_WAY, type Point, sizeOf, swayed } from '../engine/geometry.ts';
import { Label } from '../engine/label.ts';
import type { Node } from '../engine/node.ts';
import { AREA } from '../engine/scenes.ts';
import { extentOf, isDrawnAt, showsSomething, silhouettesOf } from '../engine/silhouettes.ts';
import { Sprite } from '../engine/sprite.ts';
import { playTime } from '../engine/timers.ts';
import { onTheWayDown, type Touch, type TouchEvent } from '../engine/touches.ts';
import { FRAME } from '../panels/room.ts';
import { type Act, halfRight, inTurn } from './mechanics/acts.ts';
import { encloses, resized } from './mechanics/boxes.ts';
import { theLevel } from './played.ts';

/** By so many pixels the edge of a thing gives way under a finger; something small gives no more than a part of itself. */
const DENT = { most: 6, part: 0.08 };
/** So far a thing leans after a finger that drags it in vain; half as far when the finger has come this way. */
const LEAN = { most: 14, half: 70 };
/** After so many seconds under a resting finger its edge begins to tremble, by more pixels each second. */
const TREMBLE = { after: 0.35, growth: 4, most: 7, turns: 11 };
/** For so many seconds a thing stirs, by so many pixels at its edge; something small by a part of itself. */
const STIR = { seconds: 0.4, most: 10, part: 0.16, turns: 5 };
/** For so many seconds a thing that is nudged stays there, and then it swings back. */
const NUDGE = 0.2;

/** Something that comes to its goal with a little swing. */
class Swing {
  at = 0;
  private speed = 0;

  follow(goal: number) {
    this.speed = (this.speed + (goal - this.at) * 0.22) * 0.68;
    this.at += this.speed;
  }

  get rests() {
    return Math.abs(this.at) < 0.02 && Math.abs(this.speed) < 0.02;
  }
}

/** One thing that is touched, or stirs, until it has come to rest after that. */
class Spring {
  private readonly since = playTime();
  private readonly home: Point;
  private readonly turn: number;
  private readonly size: number;
  private readonly middle: Point;
  /** From its middle to its edge. */
  private readonly reach: number;
  /** So far its edge goes when it stirs; the ground stands still. */
  private readonly stirring: number;
  private stirsUntil = 0;
  private nudged = { until: 0, way: NO_WAY };

  /** Touched again on its way back, the thing goes on from there. */
  constructor(
    readonly thing: Node,
    private readonly touch?: Touch,
    readonly swings = { dent: new Swing(), x: new Swing(), y: new Swing(), stir: new Swing() },
  ) {
    const box = extentOf(silhouettesOf(thing));
    this.middle = thing.localPoint(centre(box));
    this.reach = Math.max(box.width, box.height, 1) / 2;
    this.stirring = sizeOf(box) > MOST ? 0 : Math.min(STIR.most, STIR.part * this.reach);
    this.home = thing.worldPoint();
    this.turn = thing.rotation;
    this.size = thing.scale;
  }

  /** The finger that is on it. */
  get finger() {
    return this.touch?.down ? this.touch : undefined;
  }

  stir() {
    this.stirsUntil = playTime() + STIR.seconds;
  }

  nudge(way: Point) {
    this.nudged = { until: playTime() + NUDGE, way };
  }

  /** The part of the finger's way on which the thing did not come along. */
  private get inVain(): Point {
    const { thing, finger, home } = this;
    const answers = thing.rotation !== this.turn || thing.scale !== this.size;
    if (!finger || answers) return NO_WAY;
    return minus(minus(finger.location, finger.start), minus(thing.worldPoint(), home));
  }

  /** How wide its edge trembles under a finger that stays. */
  private get tremble() {
    const { finger, since } = this;
    if (!finger?.rests || finger.spent) return 0;
    return Math.min(TREMBLE.most, Math.max(0, playTime() - since - TREMBLE.after) * TREMBLE.growth);
  }

  private get lean(): Point {
    const { inVain, nudged } = this;
    if (playTime() < nudged.until) return nudged.way;
    const part = LEAN.most / (LEAN.half + Math.hypot(inVain.x, inVain.y));
    return { x: part * inVain.x, y: part * inVain.y };
  }

  private follow() {
    const { finger, reach, lean, stirring, stirsUntil } = this;
    const { dent, x, y, stir } = this.swings;
    dent.follow(finger ? Math.min(DENT.most, DENT.part * reach) : 0);
    x.follow(lean.x);
    y.follow(lean.y);
    stir.follow(playTime() < stirsUntil && !theLevel().gameOver ? stirring : 0);
  }

  /** One frame; tells whether it goes on. */
  move() {
    this.follow();
    const { thing, swings, reach, middle } = this;
    const { dent, x, y, stir } = swings;
    const goesOn = thing.alive && (this.finger || ![dent, x, y, stir].every(swing => swing.rests));
    const wave = (turns: number) => Math.sin((playTime() - this.since) * turns * 2 * Math.PI);
    const edge = this.tremble * wave(TREMBLE.turns) + stir.at * wave(STIR.turns);
    const from = thing.worldPoint();
    const there = thing.localPoint({ x: from.x + x.at, y: from.y + y.at });
    thing.sway = goesOn ? swayed(middle, 1 - dent.at / reach, edge / reach, there) : undefined;
    return goesOn;
  }
}

/** The room within the frame of a puzzle, in the world's space, and how much of it only a background fills. */
const frame = { ...FRAME, x: AREA.width / 2 + FRAME.x, y: AREA.height / 2 + FRAME.y };
const ROOM = resized(frame, frame.width - 8, frame.height - 10);
const MOST = 260_000;

const hears = (node: Node) => node.hears('touchstart', 'touchmove', 'touchend');

/** The ground on which the others stand, and what is cut off at the frame like a wall or a counter: it would show a gap. */
function isBackdrop(node: Node) {
  const box = extentOf(silhouettesOf(node));
  const fillsMost = sizeOf(box) > MOST && !node.hears('touchmove');
  return fillsMost || (!hears(node) && !encloses(ROOM, box));
}

/** The front-most node that shows something at this point of the world's. */
function seenAt(point: Point, node: Node): Node | undefined {
  if (!node.active || !node.opacity || (node.clips && !holds(node.frame, node.localPoint(point)))) return;
  for (const child of [...node.layers].reverse()) {
    const found = seenAt(point, child);
    if (found) return found;
  }
  return isDrawnAt(node, point) ? node : undefined;
}

/**
 * Whatever one touches in a puzzle answers, whether it has a role or not: it gives way, leans after a finger that drags
 * it in vain, and trembles under one that stays. All of it is only to be seen, and costs nothing once it is over.
 */
export class Springs extends Component {
  private moving = new Map<Node, Spring>();

  onLoad() {
    // From above the level, where no script forgets it.
    this.node.parent!.on(onTheWayDown('touchstart'), (event: TouchEvent) => this.touch(event));
  }

  private touch({ touch, target }: TouchEvent) {
    // Panels have answers of their own; the scene itself is touched wherever nothing listens.
    const isOfPuzzle = target === this.node.parent || theLevel().isOfPuzzle(target);
    const thing = isOfPuzzle ? this.thingAt(touch.location) : undefined;
    if (!thing) return;
    const last = this.moving.get(thing);
    if (!last?.finger) this.swing(new Spring(thing, touch, last?.swings));
  }

  private swing(spring: Spring) {
    this.moving.set(spring.thing, spring);
    this.every(0, this.move);
    return spring;
  }

  private springOf(thing: Node) {
    return this.moving.get(thing) ?? this.swing(new Spring(thing));
  }

  /** A mere place lets whatever one sees there stir. */
  stir(node: Node) {
    const isSeen = [...node.branch()].some(showsSomething);
    const thing = isSeen ? node : this.thingAt(centre(node.worldBox));
    if (thing) this.springOf(thing).stir();
  }

  nudge(thing: Node, way: Point) {
    this.springOf(thing).nudge(way);
  }

  private move = () => {
    for (const [thing, spring] of this.moving) if (!spring.move()) this.moving.delete(thing);
    if (!this.moving.size) this.cancel();
  };

  /** What moves as one: a picture with all that it carries, but what listens for itself also answers for itself. */
  private thingAt(point: Point) {
    let seen: Node | undefined;
    for (const layer of [...this.node.layers].reverse())
      if (theLevel().isOfPuzzle(layer) && (seen = seenAt(point, layer))) break;
    if (!seen || seen.getAbove(Button)) return;
    const path: Node[] = [];
    for (let node = seen; node !== this.node; node = node.parent!) path.push(node);
    const pictures = path.filter(node => hears(node) || node.get(Sprite) || node.get(Label));
    const things = pictures.filter(node => !isBackdrop(node));
    return things.find(hears) ?? things.slice(-1)[0];
  }
}

/** Lets a thing stir, for the eye only: it is the right one, and wants to be touched in another way. */
export const stir = (thing: Node) => theLevel().node.get(Springs)!.stir(thing);

/** Shifts a thing so far for a moment, for the eye only. */
export const nudge = (thing: Node, way: Point) => theLevel().node.get(Springs)!.nudge(thing, way);

/** Touched in another way than it wants, the right thing stirs: that counts, but no puzzled face denies it. */
export const almost = (thing: Node): Act => inTurn(halfRight, () => stir(thing));

/** The same after a click, as most levels answer a tap. */
export const almostTap = (thing: Node): Act => inTurn(click, almost(thing));
