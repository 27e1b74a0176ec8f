import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { type Act, inTurn, nothing, type Spot, wrong } from '../mechanics/acts.ts';
import { type Dragging, drag, type Goal } from '../mechanics/drag.ts';
import { type Tapping, tap } from '../mechanics/tap.ts';
import type { Answer, Entry } from '../pads/Entry.ts';

/** How the levels of a family answer, unless one of them says otherwise. */
export interface Manner {
  /** What a tap does before anything else. */
  first?: Act;
  tap: Tapping;
  drag: Dragging;
  /** What Clear and OK of a number pad do before anything else. */
  pad?(): void;
}

/** The words that mean something a little different in each family. */
export function speak({ first = nothing, ...habits }: Manner) {
  const words = {
    tap(things: Node | Node[], act: Act, how?: Tapping) {
      for (const thing of [things].flat()) tap(thing, inTurn(first, act), { ...habits.tap, ...how });
    },

    /** Touching one of these is a wrong move. */
    decoy: (...things: Node[]) => words.tap(things, wrong),

    /** A thing to drag somewhere, or several. A drop that misses sends it home and is a wrong move. */
    drag<Found>(
      things: Node | Node[],
      goal: Goal<Found>,
      hit: (event: TouchEvent, found: Found) => void,
      how?: Dragging,
    ) {
      for (const thing of [things].flat()) drag(thing, goal, hit, { ...habits.drag, ...how });
    },

    /** A tool, which does something at every step. It belongs nowhere: to let go of it is a wrong move. */
    wield: (things: Node | Node[], moved: Act, how?: Dragging) =>
      words.drag(things, () => false, nothing, { moved, miss: inTurn(first, wrong), ...how }),

    /** These only look as if they belonged somewhere. */
    dragDecoy: (...things: Node[]) => words.wield(things, nothing),

    /** Lets the player enter something: `ask(this.pad, 5, right)`. Another answer is a wrong move. */
    ask: (entry: Entry, answer: Answer, won: (spot: Spot) => void) => entry.ask(answer, won, habits.pad),
  };
  return words;
}
