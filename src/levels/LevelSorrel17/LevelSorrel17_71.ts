import { call, sequence, wait } from '../../engine/actions.ts';
import {
  animate,
  click,
  display,
  drag,
  forAWhile,
  level,
  Node,
  nothing,
  OneFinger,
  onto,
  right,
  tap,
  wrong,
} from '../../level/words.ts';

const ROLLING = [1, 4, 6, 2, 5, 3].map(pips => `num${pips}`);

/** The fox always throws one more. But a colon has two dots, and they are just what is missing on a die. */
export class LevelSorrel17_71 extends level({
  bt: Node,
  dice1: Node,
  num1: Node,
  num2: Node,
  colons: [Node],
  fox: Node,
}) {
  private mine = 1;

  openTouch() {
    const { bt, colons, dice1, num1 } = this;
    const hand = new OneFinger();
    // A die that somebody touches is thrown, too, but not while he holds a colon.
    tap([bt, num1, this.num2], () => hand.touch || this.roll(), { at: 'start' });
    drag(
      colons,
      onto(dice1),
      ({ current }) => {
        display(num1, `num${this.mine + 2}`);
        display(this.fox, 'beaten');
        current.active = false;
        right({ x: 0, y: num1.y });
      },
      { guard: hand, start: click, tap: nothing, miss: nothing },
    );
  }

  private roll() {
    const { num1, num2 } = this;
    const lose = call(() => wrong({ x: 0, y: num1.y }));
    const roll = () => {
      for (const face of [num1, num2]) animate(face, ROLLING, 0.6, { wrapMode: 'loop' });
      num1.run(sequence(wait(1), lose));
    };
    this.mine = 1 + Math.floor(4 * Math.random());
    forAWhile(1.1, [num1, num2], roll, () => {
      display(num1, `num${this.mine}`);
      display(num2, `num${this.mine + 1}`);
    });
  }
}
