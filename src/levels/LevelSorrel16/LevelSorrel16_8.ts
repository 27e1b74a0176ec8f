import { call, jumpTo, moveBy, moveTo, sequence, show, together, turnBy, wait, wobble } from '../../engine/actions.ts';
import {
  type Act,
  animate,
  burst,
  display,
  forAWhile,
  level,
  Node,
  press,
  right,
  solved,
  tap,
  wrong,
} from '../../level/words.ts';

/** He never throws high enough. But the stand is no younger than he is, and a basket on the ground is low enough. */
export class LevelSorrel16_8 extends level({
  man: Node,
  basketball: Node,
  board: Node,
  shelf: Node,
  stand: [Node],
}) {
  private isBroken = false;

  openTouch() {
    const { basketball, board, man, shelf } = this;
    const knocked = burst(5, () => this.breaks(), { counted: taps => taps && this.sway() });
    const knock: Act = event => this.isBroken || knocked(event);
    tap(shelf, knock, { at: 'release' });
    // Whoever knocks at the upper pole meets the board as soon as it sways.
    press(board, event => (this.stand[0].running() ? knock(event) : wrong(event)));
    const score = () => {
      display(man, 'cheers');
      right(this.node);
    };
    const miss = () => {
      this.sway();
      wrong(this.node);
    };
    const play = () => {
      if (!this.isBroken) return forAWhile(2.5, [man, basketball], () => this.throws(miss));
      solved();
      this.throws(score);
    };
    tap(man, play, { at: 'release' });
  }

  private sway() {
    for (const half of this.stand) half.run(wobble(0.4, 3));
  }

  private breaks() {
    const { board, shelf } = this;
    this.isBroken = true;
    animate(shelf, ['shelf2', 'shelf3', 'shelf4'], 0.6);
    board.run(sequence(wait(0.3), together(turnBy(0.2, -90), moveTo(0.2, -60, 98))));
  }

  private throws(judge: () => void) {
    const { basketball, man } = this;
    animate(man, ['man1', 'man2', 'man3'], 0.6);
    const flight = sequence(jumpTo(1.3, 184, basketball.y - 155, 200), moveBy(0.5, 100, 0));
    basketball.run(sequence(wait(0.6), show(), together(turnBy(1.8, 2520), flight), call(judge)));
  }
}
