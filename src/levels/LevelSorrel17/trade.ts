import { type Act, drag, goHome, type Node, OneFinger, onto, settle, settleAt } from '../../level/words.ts';

/**
 * Things that trade places: what is dropped on another one, or on a free place, has its home there from now on,
 * and the other one where it came from.
 */
export function trade(things: Node[], free: Node[], seconds: number, traded: Act) {
  settle(...free);
  const exchange = (event: Parameters<Act>[0], other: Node) => {
    const thing = event.current;
    const { startPos } = thing.state;
    settleAt(thing, other.state.startPos!);
    settleAt(other, startPos!);
    for (const each of [thing, other]) goHome(each, seconds);
    traded(event);
  };
  drag(things, onto(...things, ...free), exchange, { guard: new OneFinger(), back: seconds });
}
