import type { Fields } from '../../engine/bind.ts';
import type { ComponentClass } from '../../engine/component.ts';
import type { Node } from '../../engine/node.ts';
import { level as levelOn } from '../Level.ts';
import { type Act, click, inTurn, nothing, vibrate, whilePlaying, wrong } from '../mechanics/acts.ts';
import { Alarm } from '../mechanics/alarm.ts';
import { type Burst, burst } from '../mechanics/burst.ts';
import { type Pulling, pull } from '../mechanics/drag.ts';
import { listen } from '../mechanics/fingers.ts';
import { type Holding, hold as holdSteadily } from '../mechanics/hold.ts';
import { type Rubbing, rub as rubOver, scrub as scrubOver } from '../mechanics/rub.ts';
import { type Swiping, swipe as swipeOver, type Way } from '../mechanics/ways.ts';
import { WriteLevel } from '../WriteLevel.ts';
import { speak } from './manner.ts';

export * from './index.ts';

/** A level with the operations of `WriteLevel`, or of `WriteLevel_1`, for all that the plain words can't say. */
export const level = <F extends Fields, Base extends ComponentClass<WriteLevel> = typeof WriteLevel>(
  fields: F,
  base: Base = WriteLevel as unknown as Base,
) => levelOn(fields, base);

const lose = inTurn(click, wrong);

/** In the families made of gestures a tap is a finger that has not moved, and a finished level answers no more. */
export const { tap, decoy, drag, dragDecoy, wield, ask } = speak({
  first: click,
  tap: { at: 'end', still: true },
  drag: { tap: lose, miss: lose, back: 0.12 },
});

/** These stand firm: however a touch on one of them goes on, it counts when the finger lifts. */
export function press(things: Node | Node[], act: Act) {
  for (const thing of [things].flat())
    listen(thing, { start: nothing, move: nothing, release: whilePlaying(inTurn(click, act)) });
}

/** It can be moved about and stays where it is left, for no good: only a tap on it is a wrong move. */
export function loose(thing: Node, how?: Pulling) {
  pull(thing, how);
  decoy(thing);
}

/** Several quick taps, by a finger that may slide a little. Whoever pauses begins anew, with a cross. */
export function knock(things: Node | Node[], times: number, done: Act, how?: Burst) {
  const alarm = new Alarm();
  for (const thing of [things].flat()) tap(thing, burst(times, done, { alarm, ...how }), { still: false });
}

// Where something else is asked for, a mere tap is a wrong move.

export const hold = (thing: Node, seconds: number, held: Act, how?: Holding) =>
  holdSteadily(thing, seconds, held, { tooSoon: lose, ...how });

export const swipe = (thing: Node, way: Way, done: Act, how?: Swiping) =>
  swipeOver(thing, way, done, { tap: lose, ...how });

// The phone hums when something has been rubbed enough.

export const rub = (thing: Node, strokes: number, done: Act, how?: Rubbing) =>
  rubOver(thing, strokes, inTurn(vibrate, done), how);

export const scrub = (tool: Node, target: Node, strokes: number, done: Act, how?: Rubbing) =>
  scrubOver(tool, target, strokes, inTurn(vibrate, done), how);
