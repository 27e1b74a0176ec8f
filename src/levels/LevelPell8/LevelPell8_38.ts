import { ask, display, level, Node, NumberPad, right } from '../../level/words.ts';

/** Bats hang by their feet, and so their blackboard is written for them. */
export class LevelPell8_38 extends level({ equation: Node, textNum: NumberPad }) {
  openTouch() {
    ask(this.textNum, 6, spot => {
      display(this.equation, 'solved');
      right(spot, 1.55);
    });
  }
}
