import { fadeOut, hide, scaleTo, sequence, show, wait } from '../../engine/actions.ts';
import {
  cross,
  display,
  eachFrame,
  goTo,
  level,
  loose,
  Node,
  overlap,
  pan,
  press,
  right,
  vanishInto,
  whollyInArea,
  wrong,
} from '../../level/words.ts';

/** The little black hole eats whatever is in sight, and so are the words above. */
export class LevelSorrel5_173 extends level({
  title: Node,
  mainLayer: Node,
  axe: Node,
  car: Node,
  chicken: Node,
  ghost: Node,
  hole: Node,
  holeNode: Node,
}) {
  openTouch() {
    const { title, axe, car, chicken, hole, holeNode } = this;
    const dishes = [axe, car, title];
    const uneaten = new Set([...dishes, chicken]);
    let hungerFor = dishes.length;
    const swallowed = (thing: Node) => {
      if (thing === chicken) this.haunt();
      else if (!--hungerFor) this.isFull();
    };
    pan(this.mainLayer);
    // It comes to its food. Whoever carries that to it learns so, and pays nothing.
    press(dishes, event => (event.touch.isTap ? wrong : cross)(event));
    loose(hole, { within: whollyInArea() });
    eachFrame(() => {
      for (const thing of uneaten) {
        if (!overlap(thing, holeNode)) continue;
        uneaten.delete(thing);
        hole.adopt(thing);
        vanishInto(thing, { x: 0, y: 0 }, 0.4);
        this.after(0.4, () => swallowed(thing));
      }
    });
  }

  private haunt() {
    this.ghost.run(sequence(show(), scaleTo(0.4, 1), wait(0.5), fadeOut(0.3), hide()));
  }

  private isFull() {
    const { hole } = this;
    display(hole, 'full');
    right(hole);
    goTo(hole, { x: 0, y: 0 }, 0.5);
  }
}
