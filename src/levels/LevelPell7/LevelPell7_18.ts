import { ask, display, level, Node, NumberPad, right } from '../../level/words.ts';

/** Mothers and children are all somebody's daughters, so they have been counted twice. */
export class LevelPell7_18 extends level({ women: Node, textNum: NumberPad }) {
  openTouch() {
    ask(this.textNum, 7, spot => {
      display(this.women, 'aboard');
      right(spot, 1.55);
    });
  }
}
