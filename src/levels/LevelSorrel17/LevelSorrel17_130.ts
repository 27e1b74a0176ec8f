import { hide, moveTo, place, repeat, sequence, show, wait } from '../../engine/actions.ts';
import { display, drag, goTo, level, Node, onto, press, right, tapDecoy, wrong } from '../../level/words.ts';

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
    const clean = () => {
      right(checkNode, 2);
      poo.stop();
      poo.active = false;
      pooArr[0].active = false;
      display(man, 'man2');
    };
    const sitIn = (seconds: number) => goTo(bird, { x: nest.x, y: nest.y + 62 }, seconds);
    drag(nest, onto(checkNode, man, bird), () => {
      clean();
      goTo(nest, { x: man.x - 12, y: man.y + 152 });
      this.after(0.4, () => sitIn(0.5));
    });
    // Or it goes home.
    drag(bird, onto(nest), () => {
      clean();
      sitIn(0.2);
    });
  }
}
