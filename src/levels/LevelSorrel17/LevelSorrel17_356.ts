import { moveTo, together, turnTo } from '../../engine/actions.ts';
import { ask, between, goTo, level, Node, pull, right, solved, TypedAnswer } from '../../level/words.ts';

/** The sign hardly moves, but the mirror looks behind it. */
export class LevelSorrel17_356 extends level({ sign: Node, answer: TypedAnswer }) {
  openTouch() {
    const { sign } = this;
    const { y } = sign;
    pull(sign, { along: 'x', within: between({ xMin: -140, xMax: -110 }) });
    ask(this.answer, 6, spot => {
      solved();
      goTo(sign, { x: -140, y });
      this.after(0.2, () => {
        sign.run(together(moveTo(0.4, -140, y - 225), turnTo(0.4, 7)));
        right(spot);
      });
    });
  }
}
