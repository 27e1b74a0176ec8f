import { fadeOut, hide, jumpBy, scaleTo, sequence, show, wait } from '../../engine/actions.ts';
import {
  between,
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
  showFor,
  solved,
  unlisten,
  vanish,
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
  more: Node,
}) {
  openTouch() {
    const { title, axe, car, chicken, hole, holeNode, more } = this;
    const dishes = [axe, car, title];
    const uneaten = new Set([...dishes, chicken]);
    let hungerFor = dishes.length;
    const swallowed = (thing: Node) => {
      if (thing === chicken) this.haunt();
      else if (!--hungerFor) this.isFull();
      else if (hungerFor === 1 && uneaten.has(title)) showFor(1.5, more);
    };
    pan(this.mainLayer, { within: between({ xMin: 0, xMax: 360 }) });
    // It comes to its food, and whoever taps that is told so.
    press(dishes, event => {
      if (event.touch.isTap) wrong(event);
      // Whoever pulls at it sees who of them can walk.
      else if (!hole.running()) hole.run(jumpBy(0.5, 0, 0, 24, 2));
    });
    loose(hole, { within: whollyInArea() });
    eachFrame(() => {
      for (const thing of uneaten) {
        if (!overlap(thing, holeNode)) continue;
        uneaten.delete(thing);
        unlisten(thing);
        if (!dishes.some(dish => uneaten.has(dish))) solved();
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
    const { hole, chicken, more } = this;
    // Who never saw the hen has left nothing over.
    vanish(chicken);
    more.active = false;
    display(hole, 'full');
    right(hole);
    goTo(hole, { x: 0, y: -30 }, 0.5);
  }
}
