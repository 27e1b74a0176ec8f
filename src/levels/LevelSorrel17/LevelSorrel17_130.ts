import { hide, moveTo, place, repeat, sequence, show, wait } from '../../engine/actions.ts';
import {
  display,
  drag,
  goTo,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  tapDecoy,
  wield,
  wrong,
} from '../../level/words.ts';

/** What falls out of a bird falls into its nest, wherever that is. */
export class LevelSorrel17_130 extends level({
  bird: Node,
  man: Node,
  nest: Node,
  poo: Node,
  tree: Node,
  pooArr: [Node],
  checkNode: Node,
}) {
  openTouch() {
    const { bird, man, nest, poo, tree, pooArr, checkNode } = this;
    const { x, y } = poo;
    poo.run(repeat(sequence(place(x, y), show(), wait(0.3), moveTo(0.7, x, 10), hide(), wait(0.8))));
    // He sits too well to be pulled away.
    press(man, wrong);
    tapDecoy(tree);
    wield(bird, nothing);
    drag(nest, onto(checkNode, man, bird), () => {
      right(checkNode, 2);
      poo.stop();
      poo.active = false;
      pooArr[0].active = false;
      goTo(nest, { x: man.x - 12, y: man.y + 152 });
      display(man, 'man2');
      this.after(0.4, () => goTo(bird, { x: nest.x, y: nest.y + 62 }, 0.5));
    });
  }
}
