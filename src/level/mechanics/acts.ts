import { click } from '../../core/AudioManager.ts';
import { birth } from '../../engine/events.ts';
import type { Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { hasTime } from '../../engine/timers.ts';
import { eventNow, Touch, TouchEvent } from '../../engine/touches.ts';
import { host, isWeChatForm } from '../../host/host.ts';
import { theLevel } from '../played.ts';

export { theLevel };

/** What is done about a touch. `click`, `right` and `wrong` are acts, and so is any function of a script. */
export type Act = (event: TouchEvent) => void;

export const nothing: Act = () => {};

export const inTurn =
  (...acts: Act[]): Act =>
  event => {
    for (const act of acts) act(event);
  };

/** Only until the level is over. */
export const whilePlaying =
  (act: Act): Act =>
  event => {
    if (!theLevel().gameOver) act(event);
  };

/** Nobody has let go: the system has taken the finger, or a panel has come between it and the picture. */
export const isCutOff = ({ touch }: TouchEvent) => touch.isLost || !hasTime(theLevel().node);

/** Only when the finger lifts by itself. One that is cut off has neither tapped nor dropped anything. */
export const onPurpose =
  (act: Act): Act =>
  event => {
    if (!isCutOff(event)) act(event);
  };

/** Only the first time; and of several, each time the next one. */
export const once =
  (...acts: Act[]): Act =>
  event =>
    acts.shift()?.(event);

/** Only the last of so many times, whatever it is done to: `drag(eggs, onto(this.nest), lastOf(3, right))`. */
export function lastOf(count: number, act: Act): Act {
  let left = count;
  return event => {
    if (--left === 0) act(event);
  };
}

/** A show that nobody can interrupt: until it says that it is over, it can't begin again, whoever asks for it. */
export function undisturbed(show: (event: TouchEvent, over: () => void) => void): Act {
  let busy = false;
  return event => {
    if (busy) return;
    busy = true;
    show(event, () => {
      busy = false;
    });
  };
}

/** However often it is asked for, it happens once in so many seconds. */
export const onceIn = (seconds: number, act: Act) =>
  undisturbed((event, over) => {
    act(event);
    theLevel().after(seconds, over);
  });

/** Something with a place: a finger, a node, or a point of the level's own space. */
export type Spot = TouchEvent | Touch | Node | Point;

/** The spot as a point of the level's space, wherever its layer has been moved to. */
export function placeOf(spot: Spot): Point {
  const { node } = theLevel();
  const thing = spot instanceof TouchEvent ? spot.touch : spot;
  if (thing instanceof Touch) return node.localPoint(thing.location);
  return thing instanceof Node ? node.localPoint(thing.worldPoint()) : thing;
}

/** Where the host can, the phone hums for a moment. */
export const vibrate = () => {
  if (isWeChatForm()) host.vibrate('long');
};

/** The right move is made: nobody can spoil it any more, though it takes a while until `right` says so. */
export const solved = () => theLevel().settleWin();

/** The answer was right: a tick there, and after so many seconds the result. */
export function right(spot: Spot, delay?: number) {
  const level = theLevel();
  level.showRightSprite(placeOf(spot));
  level.win(delay);
}

/** Fingers that have taken a step on the right way. */
const helpful = new WeakSet<Touch>();

/** Something has come of what these fingers do: it may still count as a wrong move, but no puzzled face says so. */
export const progress = ({ touches }: Pick<TouchEvent, 'touches'>) => {
  for (const finger of touches) helpful.add(finger);
};

/** Fingers that have moved the picture along. */
const wandering = new WeakSet<Touch>();

/** This finger looks for what lies beyond the edge: whatever it has landed on, that can't be wrong. */
export const looksAround: Act = ({ touch }) => {
  wandering.add(touch);
};

let isForgiving = false;

/** Whatever comes of it at once, none of it is wrong. */
export const forgiven =
  (act: Act): Act =>
  event => {
    isForgiving = true;
    try {
      act(event);
    } finally {
      isForgiving = false;
    }
  };

/** This finger only looks around, or has not let go by itself. */
const isInnocent = ({ touch }: TouchEvent) => wandering.has(touch) || touch.isLost;

/** Nothing is once the level is over, nor when a panel has come between the player and the picture. */
const canBeWrong = (spot: Spot) => {
  const { gameOver, node } = theLevel();
  return !gameOver && hasTime(node) && !isForgiving && !(spot instanceof TouchEvent && isInnocent(spot));
};

/** A puzzled face there: that did nothing. It counts as no wrong move. */
export function puzzled(spot: Spot) {
  if (canBeWrong(spot)) theLevel().showErrorSprite(placeOf(spot));
}

/** The last wrong move on each thing: whose it was, and when. */
const mistakes = new WeakMap<Node, { touch: Touch; at: number }>();

/** Not when another finger has just made the same one: when that was told, both were on the thing. */
function isNewMistake() {
  const event = eventNow();
  // What comes later, at the end of a story, is one finger's own.
  if (!event) return true;
  const { touch, target } = event;
  const last = mistakes.get(target);
  const isStillThere = last?.touch.down && !last.touch.isThumb;
  if (last && last.touch !== touch && (isStillThere || touch.born < last.at)) return false;
  mistakes.set(target, { touch, at: birth() });
  return true;
}

/**
 * That was wrong: a puzzled face there, and one more wrong move, with however many fingers. Whatever else waits there for
 * a tap, this finger has had its say.
 */
export function wrong(spot: Spot, delay?: number) {
  if (!canBeWrong(spot)) return;
  const level = theLevel();
  const touch = spot instanceof TouchEvent && spot.touch;
  if (touch) touch.spent = true;
  if (!isNewMistake()) return;
  // A level of one chance doesn't end in silence, however near it was.
  if (!touch || !helpful.has(touch) || !level.hasMoreOpportunitiesPlay) puzzled(spot);
  level.lose(delay);
}

/** Half of the right move: it counts, and the level's line says how things stand, but no puzzled face denies it. */
export const halfRight: Act = inTurn(progress, wrong);

/** The same after a click, as most levels answer a wrong tap. */
export const wrongTap = whilePlaying(inTurn(click, wrong));

/** That was wrong, and there is no other chance: a puzzled face there, and after so many seconds the result. */
export function lost(spot: Spot, delay?: number) {
  if (!canBeWrong(spot)) return;
  theLevel().hasMoreOpportunitiesPlay = false;
  wrong(spot, delay);
}
