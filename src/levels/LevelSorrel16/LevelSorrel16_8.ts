import { call, jumpTo, moveBy, moveTo, sequence, together, turnBy, wait, wobble } from '../../engine/actions.ts';
import {
  animate,
  burst,
  display,
  goHome,
  level,
  Node,
  press,
  right,
  settle,
  solved,
  type TouchEvent,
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
  private isStart = false;
  private isBroken = false;

  openTouch() {
    const { board, man, shelf } = this;
    settle(this.basketball);
    const knocked = burst(5, () => this.breaks());
    const knock = (event: TouchEvent) => {
      if (this.isStart || this.isBroken) return;
      this.sway();
      knocked(event);
    };
    tap(shelf, knock, { at: 'release' });
    // Whoever knocks at the upper pole meets the board as soon as it sways.
    press(board, event => (this.stand[0].running() ? knock(event) : wrong(event)));
    tap(man, () => !this.isStart && this.throws(), { at: 'release' });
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

  private throws() {
    const { basketball, man } = this;
    this.isStart = true;
    if (this.isBroken) solved();
    animate(man, ['man1', 'man2', 'man3'], 0.6);
    this.after(0.6, () => {
      basketball.active = true;
      basketball.run(turnBy(1.8, 2520));
      const land = jumpTo(1.3, 184, basketball.y - 155, 200);
      basketball.run(sequence(land, moveBy(0.5, 100, 0), call(this.lands)));
    });
  }

  private lands = () => {
    const { basketball, man } = this;
    if (this.isBroken) {
      display(man, 'cheers');
      return right(this.node);
    }
    this.sway();
    display(man, 'man1');
    basketball.active = false;
    goHome(basketball, 0);
    wrong(this.node);
    this.isStart = false;
  };
}
