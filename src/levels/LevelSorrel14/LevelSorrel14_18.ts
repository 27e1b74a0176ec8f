import { turnTo } from '../../engine/actions.ts';
import { click, display, inTurn, level, Node, right, swipe, tap, wrong } from '../../level/words.ts';

/** The ace can't go away, but the card before it can be pushed over it. */
export class LevelSorrel14_18 extends level({ brand1: Node, brand2: Node, giraffe: Node }) {
  openTouch() {
    const { brand1, brand2, giraffe } = this;
    tap([brand2, giraffe], wrong, { at: 'release' });
    const hide = inTurn(click, () => {
      brand1.run(turnTo(0.2, brand2.rotation));
      display(giraffe, 'puzzled');
      right(brand2);
    });
    swipe(brand1, 'right', hide, { distance: 40 });
  }
}
