import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { type Act, inTurn, wrong } from './acts.ts';
import { type Dragging, drag } from './drag.ts';
import { type Goal, onto } from './goals.ts';
import { goHome, goTo, settleAt } from './home.ts';

export interface Filling extends Dragging {
  /** Each thing has a place of its own, the one that is as far down the list; otherwise they all look alike. */
  paired?: boolean;
  /** What lies in its place can be dragged again; after a miss it is home there, or where it lay at the start. */
  home?: 'place' | 'start';
  /** The way into the place, in seconds. */
  glide?: number;
  /** With every thing that finds its place. */
  placed?: (event: TouchEvent, place: Node) => void;
}

/** Which thing lies in which place. */
class Places extends Map<Node, Node> {
  /** Everything goes home, and can be tried anew. */
  empty() {
    for (const thing of this.values()) {
      thing.state.isNotMove = false;
      goHome(thing, 0);
    }
    this.clear();
  }
}

/** Things to drag into places that take one each; does something when no more is due. */
export function fill(things: Node[], places: Node[], filled: Act, how: Filling = {}) {
  const { paired, home, glide = 0.2, placed = () => {}, miss = wrong, ...dragging } = how;
  const lying = new Places();
  const due = Math.min(things.length, places.length);
  const takeOut = (thing: Node) => {
    for (const [place, other] of lying) if (other === thing) lying.delete(place);
  };
  const isFor = (thing: Node) => (place: Node, index: number) =>
    (lying.get(place) ?? thing) === thing && (!paired || things[index] === thing);
  const place: Goal<Node> = thing => onto(...places.filter(isFor(thing)))(thing);

  for (const thing of things) {
    const putIn = (event: TouchEvent, place: Node) => {
      goTo(thing, place, glide);
      if (lying.get(place) === thing) return;
      takeOut(thing);
      lying.set(place, thing);
      thing.state.isNotMove = !home;
      if (home === 'place') settleAt(thing, place);
      placed(event, place);
      if (lying.size === due) filled(event);
    };
    drag(thing, place, putIn, { ...dragging, miss: inTurn(() => home === 'start' && takeOut(thing), miss) });
  }
  return lying;
}
