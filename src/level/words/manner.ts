import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { type Act, inTurn, nothing, type Spot, wrong } from '../mechanics/acts.ts';
import { Alarm } from '../mechanics/alarm.ts';
import { whollyInArea } from '../mechanics/boxes.ts';
import { type Burst, burst } from '../mechanics/burst.ts';
import { type Dragging, drag, type Goal, type Pulling, pull } from '../mechanics/drag.ts';
import { type Filling, fill } from '../mechanics/fill.ts';
import type { Hearing } from '../mechanics/fingers.ts';
import { type Holding, hold } from '../mechanics/hold.ts';
import { type Looking, lookThrough } from '../mechanics/lens.ts';
import { type Rubbing, rub, scrub, type Wiping, wipe } from '../mechanics/rub.ts';
import { type Tapping, tap } from '../mechanics/tap.ts';
import { grip } from '../mechanics/together.ts';
import { type Swiping, swipe, type Way } from '../mechanics/ways.ts';
import type { Answer, Entry } from '../pads/Entry.ts';

/** How the levels of a family answer, unless one of them says otherwise. */
export interface Manner {
  /** What a tap does before anything else. */
  first?: Act;
  tap: Tapping;
  drag: Dragging;
  hold?: Holding;
  wipe?: Wiping;
  /** What one feels when something has been rubbed enough. */
  rubbed?: Act;
  /** What Clear and OK of a number pad do before anything else. */
  pad?(): void;
}

/** The words that mean something a little different in each family. */
export function speak({ first = nothing, rubbed = nothing, ...habits }: Manner) {
  /** A wrong move, and what a tap costs where something else is asked for. */
  const miss = inTurn(first, wrong);

  const words = {
    tap(things: Node | Node[], act: Act, how?: Tapping) {
      for (const thing of [things].flat()) tap(thing, inTurn(first, act), { ...habits.tap, ...how });
    },

    /** Touching one of these is a wrong move. */
    decoy: (...things: Node[]) => words.tap(things, wrong),

    /** A tap on one of these is a wrong move; a finger that only slides over it does nothing. */
    tapDecoy: (...things: Node[]) => words.tap(things, wrong, { at: 'end', still: true }),

    /** Several quick taps, by a finger that may slide a little. Whoever pauses begins anew, with a cross. */
    knock(things: Node | Node[], times: number, done: Act, how?: Burst) {
      const alarm = new Alarm();
      for (const thing of [things].flat())
        words.tap(thing, burst(times, done, { alarm, ...how }), { still: false, forEver: false });
    },

    /** A thing to drag somewhere, or several. A drop that misses sends it home and is a wrong move. */
    drag<Found>(
      things: Node | Node[],
      goal: Goal<Found>,
      hit: (event: TouchEvent, found: Found) => void,
      how?: Dragging,
    ) {
      for (const thing of [things].flat()) drag(thing, goal, hit, { ...habits.drag, ...how });
    },

    /** Things that belong into places, which take one each. */
    fill: (things: Node[], places: Node[], filled: Act, how?: Filling) =>
      fill(things, places, filled, { ...habits.drag, ...how }),

    /** A tool, which does something at every step. It belongs nowhere: to let go of it is a wrong move. */
    wield: (things: Node | Node[], moved: Act, how?: Dragging) =>
      words.drag(things, () => false, nothing, { moved, miss, ...how }),

    /** These only look as if they belonged somewhere. */
    dragDecoy: (...things: Node[]) => words.wield(things, nothing),

    /** It can be moved about and stays where it is left, for no good: only a tap on it is a wrong move. */
    loose(things: Node | Node[], how?: Pulling) {
      pull(things, how);
      words.tapDecoy(...[things].flat());
    },

    /** A lens that can be moved about; through its glass one sees what lies in the masks. */
    lens(
      thing: Node,
      masks: Node | Node[],
      { glass = thing.children[0], square, moved = nothing, ...how }: Looking = {},
    ) {
      const look = () => lookThrough(glass, [masks].flat(), square);
      look();
      words.loose(thing, { within: whollyInArea(), ...how, moved: inTurn(look, moved) });
    },

    /** Something to keep a finger on during another gesture; to let go is a wrong move. Tells whether one is there. */
    grip: (thing: Node, letGo = miss, hearing?: Hearing) => grip(thing, letGo, hearing),

    /** A finger that stays there for so many seconds. */
    hold: (thing: Node, seconds: number, held: Act, how?: Holding) =>
      hold(thing, seconds, held, { tooSoon: miss, ...habits.hold, ...how }),

    swipe: (thing: Node, way: Way, done: Act, how?: Swiping) => swipe(thing, way, done, { tap: miss, ...how }),

    /** To and fro with a finger, so many strokes. */
    rub: (thing: Node, strokes: number, done: Act, how?: Rubbing) =>
      rub(thing, strokes, inTurn(rubbed, done), { tap: miss, ...how }),

    /** To and fro with a tool over something. */
    scrub: (tool: Node, target: Node, strokes: number, done: Act, how?: Rubbing) =>
      scrub(tool, target, strokes, inTurn(rubbed, done), how),

    /** A finger wipes the thing away. */
    wipe: (thing: Node, gone: Act, how?: Wiping) =>
      wipe(thing, inTurn(rubbed, gone), { tap: miss, ...habits.wipe, ...how }),

    /** Lets the player enter something: `ask(this.pad, 5, right)`. Another answer is a wrong move. */
    ask: (entry: Entry, answer: Answer, won: (spot: Spot) => void) => entry.ask(answer, won, habits.pad),
  };
  return words;
}
