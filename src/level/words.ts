/** What levels are made of, in the words of their scripts. Those that are told here answer as the level's family does. */
import { moveTo, sequence, wait } from '../engine/actions.ts';
import { holds } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import type { TouchEvent } from '../engine/touches.ts';
import { manner } from './manners.ts';
import { type Act, inTurn, nothing, onPurpose, type Spot, whilePlaying, wrong } from './mechanics/acts.ts';
import { scaled, whollyInArea } from './mechanics/boxes.ts';
import { type Burst, burst } from './mechanics/burst.ts';
import { type Dragging, lookAround, type Pulling, drag as plainDrag, pull } from './mechanics/drag.ts';
import { type Filling, fill as plainFill } from './mechanics/fill.ts';
import { type Hearing, listen as plainListen, type Reactions } from './mechanics/fingers.ts';
import type { Goal } from './mechanics/goals.ts';
import { type Holding, hold as plainHold } from './mechanics/hold.ts';
import { goHome } from './mechanics/home.ts';
import { type Looking, lookThrough, shows } from './mechanics/lens.ts';
import { rub as plainRub, scrub as plainScrub, wipe as plainWipe, type Rubbing, type Wiping } from './mechanics/rub.ts';
import { tap as plainTap, type Tapping } from './mechanics/tap.ts';
import { grip as plainGrip } from './mechanics/together.ts';
import { trade as plainTrade, type Trading } from './mechanics/trade.ts';
import { turn as plainTurn, type Turning } from './mechanics/turn.ts';
import { swipe as plainSwipe, type Swiping, type Way } from './mechanics/ways.ts';
import type { Answer, Entry } from './pads/Entry.ts';

export { click } from '../core/AudioManager.ts';
export { Node } from '../engine/node.ts';
export type { TouchEvent } from '../engine/touches.ts';
export { level } from './Level.ts';
export * from './mechanics/acts.ts';
export * from './mechanics/alarm.ts';
export * from './mechanics/boxes.ts';
export * from './mechanics/burst.ts';
export * from './mechanics/choice.ts';
export * from './mechanics/companion.ts';
export * from './mechanics/display.ts';
export * from './mechanics/drag.ts';
export * from './mechanics/fill.ts';
export * from './mechanics/fingers.ts';
export * from './mechanics/goals.ts';
export * from './mechanics/hold.ts';
export * from './mechanics/home.ts';
export * from './mechanics/legs.ts';
export * from './mechanics/lens.ts';
export * from './mechanics/motion.ts';
export { exactly, isHidden, isSeen, overlap, takenOff } from './mechanics/overlap.ts';
export * from './mechanics/rub.ts';
export * from './mechanics/show.ts';
export * from './mechanics/spend.ts';
export * from './mechanics/tap.ts';
export * from './mechanics/together.ts';
export * from './mechanics/turn.ts';
export * from './mechanics/twoFingers.ts';
export * from './mechanics/ways.ts';
export { Keypad } from './pads/Keypad.ts';
export { NumberPad } from './pads/NumberPad.ts';
export { TypedAnswer } from './pads/TypedAnswer.ts';
export { almost, almostTap, stir } from './Springs.ts';

const each = (things: Node | Node[]) => [things].flat();

/** A wrong move, and what a tap costs where something else is asked for. */
const miss = whilePlaying(event => inTurn(manner().first, wrong)(event));

/** Whatever else a thing does about the fingers that land on it, until the level is over. */
export function listen(thing: Node, reactions: Reactions, how?: Hearing) {
  const heard = Object.entries(reactions).map(([when, act = nothing]) => [when, whilePlaying(act)]);
  plainListen(thing, Object.fromEntries(heard), how);
}

export function tap(things: Node | Node[], act: Act, how?: Tapping) {
  const { first, tap } = manner();
  for (const thing of each(things)) plainTap(thing, inTurn(first, act), { ...tap, ...how });
}

/** Touching one of these is a wrong move. Where taps count at once, it waits for what else the finger has in mind. */
export function decoy(...things: Node[]) {
  if (manner().tap.at !== 'start') return tap(things, wrong);
  const release = onPurpose(event => {
    // What it carries has answers of its own.
    if (event.target === event.current && !event.touch.spent) wrong(event);
  });
  for (const thing of things) listen(thing, { start: nothing, release });
}

/** A tap on one of these is a wrong move; a finger that only slides over it does nothing. */
export const tapDecoy = (...things: Node[]) => tap(things, wrong, { at: 'end', still: true });

/** These stand firm: however a touch on one of them goes on, it counts when the finger lifts, unless it was one of two that did something. */
export function press(things: Node | Node[], act: Act) {
  const pressed = inTurn(manner().first, act);
  for (const thing of each(things))
    listen(thing, {
      start: nothing,
      move: lookAround,
      release: onPurpose(event => event.touch.spent || pressed(event)),
    });
}

/** Several quick taps, by a finger that may slide a little, on any of the things. Whoever pauses begins anew, with a puzzled face. */
export const knock = (things: Node | Node[], times: number, done: Act, how?: Burst) =>
  tap(things, burst(times, done, how), { still: false });

/** A thing to drag somewhere, or several. A drop that misses sends it home and is a wrong move. */
export function drag<Found>(
  things: Node | Node[],
  goal: Goal<Found>,
  hit: (event: TouchEvent, found: Found) => void,
  how?: Dragging,
) {
  for (const thing of each(things)) plainDrag(thing, goal, hit, { ...manner().drag, ...how });
}

/** Things that belong into places, which take one each. */
export const fill = (things: Node[], places: Node[], filled: Act, how?: Filling) =>
  plainFill(things, places, filled, { ...manner().drag, ...how });

/** Things of which each can be dropped on another one to trade places with it. */
export const trade = (things: Node[], traded: Act, how?: Trading) =>
  plainTrade(things, traded, { ...manner().drag, ...how });

/** A tool, which does something at every step. It belongs nowhere: to let go of it is a wrong move. */
export const wield = (things: Node | Node[], moved: Act, how?: Dragging) =>
  drag(things, () => false, nothing, { moved, miss, ...how });

/** These only look as if they belonged somewhere. */
export const dragDecoy = (...things: Node[]) => wield(things, nothing);

/** It can be moved about and stays where it is left, for no good: only a tap on it is a wrong move. */
export function loose(things: Node | Node[], how?: Pulling) {
  pull(things, how);
  tapDecoy(...each(things));
}

/** A lens that can be moved about; through its glass one sees what lies in the masks. */
export function lens(
  thing: Node,
  masks: Node | Node[],
  { glass = thing.children[0], square, moved = nothing, ...how }: Looking = {},
) {
  const look = () => lookThrough(glass, each(masks), square);
  look();
  loose(thing, { within: whollyInArea(), ...how, moved: inTurn(look, moved) });
}

/** With a lens one looks for things in the masks. Whatever it frames goes to the next place of the shelf. */
export function search(
  tool: Node,
  masks: Node | Node[],
  things: Node[],
  shelf: Node,
  found: () => void,
  how: Looking = {},
) {
  const { glass = tool.children[0] } = how;
  const hidden = new Set(things);
  const places = [...shelf.children];
  const take = (isFound: (thing: Node) => boolean) => {
    for (const thing of hidden) {
      if (!isFound(thing)) continue;
      hidden.delete(thing);
      shelf.adopt(thing);
      // It is seen in the glass for a moment.
      const { x, y } = places.shift()!;
      thing.run(sequence(wait(0.4), moveTo(0.12, x, y)));
      if (hidden.size) continue;
      // Back in its place, the tool hides none of them.
      goHome(tool);
      for (const mask of each(masks)) mask.active = false;
      found();
    }
  };
  lens(tool, masks, { ...how, moved: () => take(thing => shows(glass, thing)) });
  // Who stops there has seen it, also at the edge of the glass.
  listen(tool, { release: () => take(thing => holds(scaled(glass.worldBox, 1.4), thing.worldPoint())) });
}

/** Something to keep a finger on during another gesture; to let go is a wrong move. Tells whether one is there. */
export const grip = (thing: Node, letGo = miss) => plainGrip(thing, letGo);

/** A finger that stays there for so many seconds. */
export const hold = (thing: Node, seconds: number, held: Act, how?: Holding) =>
  plainHold(thing, seconds, whilePlaying(held), { tooSoon: miss, ...manner().hold, ...how });

export const swipe = (thing: Node, ways: Way | Way[], done: Act, how?: Swiping) =>
  plainSwipe(thing, ways, done, { tap: miss, ...how });

/**
 * It turns with a finger that goes round it; hears at every step how far it was turned in all, clockwise. Where it takes
 * two, other things are under them, and click themselves.
 */
export function turn(thing: Node, turned: (event: TouchEvent, total: number) => void, how: Turning = {}) {
  const first = how.fingers === 2 ? nothing : manner().first;
  plainTurn(thing, turned, { ...how, release: how.release && inTurn(first, how.release) });
}

/** Whoever rubs does so whichever way he likes, and rests in between. */
const patiently: Rubbing = { anyWay: true, lasting: true };

/** To and fro with a finger, so many strokes. */
export const rub = (thing: Node, strokes: number, done: Act, how?: Rubbing) =>
  plainRub(thing, strokes, inTurn(manner().rubbed, done), { ...patiently, tap: miss, ...how });

/** To and fro with a tool over something. */
export const scrub = (tool: Node, target: Node, strokes: number, done: Act, how?: Rubbing) =>
  plainScrub(tool, target, strokes, inTurn(manner().rubbed, done), { ...patiently, ...how });

/** A finger wipes the thing away, or several side by side. */
export const wipe = (things: Node | Node[], gone: Act, how?: Wiping) =>
  plainWipe(things, inTurn(manner().rubbed, gone), { tap: miss, ...manner().wipe, ...how });

/**
 * Lets the player enter something: `ask(this.pad, 5, right)`. Another answer is a wrong move, and some of them do
 * something all the same: `{ 1234: () => … }`.
 */
export function ask(entry: Entry, answer: Answer, won: (spot: Spot) => void, others: Entry['others'] = {}) {
  entry.others = others;
  entry.ask(answer, won);
}

/** Lets the player enter whatever comes to mind: none of it is right. */
export function askInVain(entry: Entry, others?: Entry['others']) {
  const isRight = () => false;
  ask(entry, isRight, () => {}, others);
}
