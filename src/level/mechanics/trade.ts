import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import type { Act } from './acts.ts';
import { type Dragging, drag } from './drag.ts';
import { OneFinger } from './fingers.ts';
import { onto } from './goals.ts';
import { goHome, settle, settleAt } from './home.ts';

export interface Trading extends Dragging {
  /** Places where nothing lies yet. */
  free?: Node[];
}

/**
 * Things that trade places: what is dropped on another one, or on a free place, has its home there from now on,
 * and the other one where it came from.
 */
export function trade(things: Node[], traded: Act, { free = [], back = 0.2, ...how }: Trading = {}) {
  settle(...free);
  const seconds = back === 'never' ? 0 : back;
  const exchange = (event: TouchEvent, thing: Node, other: Node) => {
    const { startPos } = thing.state;
    settleAt(thing, other.state.startPos!);
    settleAt(other, startPos!);
    for (const each of [thing, other]) goHome(each, seconds);
    traded(event);
  };
  const guard = new OneFinger();
  for (const thing of things)
    drag(thing, onto(...things, ...free), (event, other) => exchange(event, thing, other), { guard, back, ...how });
}
