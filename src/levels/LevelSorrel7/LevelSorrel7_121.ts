import { fadeIn, fadeOut } from '../../engine/actions.ts';
import {
  display,
  displayFor,
  drag,
  level,
  Node,
  press,
  right,
  swipe,
  takenOff,
  unlisten,
  vanish,
  wrong,
} from '../../level/words.ts';

/** A fox among the singers: under the yellow curls are her ears. */
export class LevelSorrel7_121 extends level({
  figure1: Node,
  figure2: Node,
  figure3: Node,
  figure4_1: Node,
  figure4_2: Node,
  figure5_1: Node,
  figure5_2: Node,
  figureName: Node,
  tail: Node,
}) {
  openTouch() {
    const { figure4_1, figure4_2, figure5_1, figure5_2 } = this;
    press([this.figure1, this.figure2, this.figure3, figure5_2], wrong);
    // Whoever touches her is nearly there.
    const startle = () => displayFor(0.6, figure4_1, 'fox');
    press(figure4_1, startle);
    // He changes his painted face in the blink of an eye, but he is no fox.
    press(figure5_1, () => {
      figure5_1.run(fadeOut(0.2));
      figure5_2.run(fadeIn(0.2));
      unlisten(figure5_1);
    });
    const unmask = () => {
      vanish(figure4_2);
      display(this.figureName, 'name2');
      display(figure4_1, 'fox');
      right(figure4_1);
    };
    drag(figure4_2, takenOff, unmask);
    // A good pull at it, and she jumps out of her curls.
    swipe(this.tail, ['left', 'right', 'up', 'down'], unmask, { tap: startle });
  }
}
