import { type Action, call, easeIn, easeOut, moveTo, sequence } from '../../engine/actions.ts';
import { between, display, forAWhile, level, Node, pull, right, solved, tap, wrong } from '../../level/words.ts';

/** The duck can't jump higher, but the ruler can be pushed into the ground. */
export class LevelSorrel17_327 extends level({ duck: Node, numLenght: Node, bt: Node }) {
  openTouch() {
    const { duck, numLenght } = this;
    const ground = duck.position;
    pull(numLenght, { along: 'y', within: between({ yMin: -180, yMax: numLenght.y }) });

    const middle = { x: 0, y: -100 };
    const jump = (...end: Action[]) => {
      display(duck, 'jump');
      duck.run(sequence(moveTo(0.5, duck.x, 288, easeOut), ...end));
    };
    const tooHigh = call(() => wrong(middle));
    const highEnough = call(() => right(middle));
    const measure = () => {
      if (numLenght.y > -158) return forAWhile(1, [duck], () => jump(tooHigh, moveTo(0.5, ground.x, ground.y, easeIn)));
      solved();
      jump(highEnough);
    };
    tap([this.bt, duck], measure, { at: 'start' });
  }
}
