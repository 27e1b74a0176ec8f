import { overshoot, sequence, turnTo, wait } from '../../engine/actions.ts';
import { almostTap, click, display, inTurn, level, Node, right, swipe, tap, wrong } from '../../level/words.ts';

/** The ace can't go away, but the card before it can be pushed over it. */
export class LevelSorrel14_18 extends level({ brand1: Node, brand2: Node, giraffe: Node }) {
  openTouch() {
    const { brand1, brand2, giraffe } = this;
    const { rotation } = brand2;
    tap(giraffe, wrong, { at: 'release' });
    // Behind the other card it looks out again.
    const peep = sequence(turnTo(0.2, -14), wait(0.2), turnTo(0.3, rotation, overshoot));
    swipe(brand2, 'left', () => brand2.run(peep), { distance: 40, tap: almostTap(brand2) });
    const hide = inTurn(click, () => {
      brand1.run(turnTo(0.2, rotation));
      display(giraffe, 'puzzled');
      right(brand2);
    });
    swipe(brand1, 'right', hide, { distance: 40, tap: almostTap(brand1) });
  }
}
