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
    tap: (node: Node, act: Act, how?: Tapping) => tap(node, inTurn(first, act), { ...habits.tap, ...how }),

    /** Touching one of these is a wrong move. */
    decoy(...nodes: Node[]) {
      for (const node of nodes) words.tap(node, wrong);
    },

    /** A thing to drag somewhere. A drop that misses sends it home and is a wrong move. */
    drag: <Found>(node: Node, goal: Goal<Found>, hit: (event: TouchEvent, found: Found) => void, how?: Dragging) =>
      drag(node, goal, hit, { ...habits.drag, ...how }),

    /** These only look as if they belonged somewhere. */
    dragDecoy(...nodes: Node[]) {
      for (const node of nodes) words.drag(node, () => false, nothing, { miss: inTurn(first, wrong) });
    },

    /** Lets the player enter something: `ask(this.pad, 5, right)`. Another answer is a wrong move. */
    ask: (entry: Entry, answer: Answer, won: (spot: Spot) => void) => entry.ask(answer, won, habits.pad),
  };
  return words;
}
