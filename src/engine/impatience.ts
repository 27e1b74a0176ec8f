import { distance, type Point } from './geometry.ts';
import { playTime } from './timers.ts';

/*
 * Who taps impatiently means what was there at his first tap. So a tap is lost where it would only hit
 * - what lay below something that his last tap has sent away: a scene, a button with its panel, or what the host lays over the game;
 * - what his last tap has brought, until he has paused;
 * - what nobody has asked for, until he can have seen it, and has paused.
 */

/** Seconds and pixels within which a tap has to follow another one to be the second half of a double tap. */
const DOUBLE_TAP = { time: 0.35, way: 40 };

/** Who taps away at one thing with all his might strays further. */
const FLURRY = 100;

/** Seconds after a tap in which whatever comes or goes may be its doing. */
const EFFECT = 2;

/** Seconds until one sees that something has come: a card that the tap has brought, or a panel that comes by itself. */
export const SEEING = { card: 0.25, surprise: 0.4 };

interface Tap {
  /** When the finger was lifted, and where it had tapped. */
  time: number;
  place: Point;
}

export const NO_TAP: Tap = { time: Number.NEGATIVE_INFINITY, place: { x: 0, y: 0 } };

/** A tap, and all that follow it so quickly that they are meant for what was there at the first one. */
export class Impatience {
  private readonly place: Point;
  private latest: number;

  /** `shown`: when one could first see what the tap has done. Until then nobody can have meant that. */
  constructor({ place, time }: Tap, shown = time) {
    this.place = place;
    this.latest = shown - time < EFFECT ? shown : time;
  }

  /** Whether a finger that landed there at that time is one of them. */
  takes(point: Point, time: number) {
    const isNext = time - this.latest < DOUBLE_TAP.time && distance(this.place, point) < DOUBLE_TAP.way;
    if (isNext) this.latest = Math.max(this.latest, time);
    return isNext;
  }
}

let lastTap = NO_TAP;
/** Who drums on something takes two fingers for it, one after the other. */
let tapBefore = NO_TAP;
let lastClick: Tap & { on?: Clicks } = NO_TAP;
/** Of who still taps at what has gone with his last tap: the scene, or a button. */
let atWhatHasGone: Impatience | undefined;

/** A finger that had landed there was lifted: the next one means what it finds. Who wipes comes back to where he began. */
export function noteTap(place: Point) {
  [tapBefore, lastTap] = [lastTap, { time: playTime(), place }];
  atWhatHasGone = undefined;
}

/** Another scene comes to be seen now. */
export function noteNewScene() {
  atWhatHasGone = new Impatience(lastTap, playTime());
}

/** Whether a finger that landed there at that time is meant for what has gone. */
export const meansWhatHasGone = (point: Point, time: number) => atWhatHasGone?.takes(point, time) ?? false;

/** Whether a finger that lands there now only goes on tapping at what has been there until now. */
export const goesOnTapping = (point: Point, time: number) =>
  [lastTap, tapBefore].some(tap => time - tap.time < DOUBLE_TAP.time && distance(tap.place, point) < FLURRY);

/** The clicks on one button. */
export class Clicks {
  /** Of who still taps at what was there before, when that may have brought this button. */
  private impatience?: Impatience;

  /** Whether the button is meant by a finger that landed there at that time. */
  hears(point: Point, time: number) {
    return !this.impatience?.takes(point, time);
  }

  note(place: Point) {
    lastClick = { time: playTime(), place, on: this };
  }

  /** Who goes on tapping where he has clicked does not mean a button that this has brought there; one that is back he does. */
  noteComing() {
    if (lastClick.on === this) atWhatHasGone = undefined;
    else this.impatience = new Impatience(lastClick, playTime());
  }

  /** Nor does he mean what lay below this one, when its click has closed its panel. */
  noteGoing() {
    if (lastClick.on === this) atWhatHasGone = new Impatience(lastClick);
  }
}
