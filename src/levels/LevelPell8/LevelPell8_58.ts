import { type Act, almost, decoy, display, drag, dragDecoy, level, Node, onto, right } from '../../level/words.ts';

/** There are no thirty-five yuan in the hand, but in the question there are. */
export class LevelPell8_58 extends level({ title_2: Node, pig: Node, coins: Node }) {
  openTouch() {
    const { title_2: sum, pig } = this;
    decoy(pig);
    dragDecoy(...this.coins.children);
    const pay: Act = event => {
      sum.active = false;
      display(pig, 'paid');
      right(event, 1.55);
    };
    drag(sum, onto(pig), pay, { tap: almost(sum) });
  }
}
