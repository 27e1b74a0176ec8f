import { ask, level, NumberPad, right } from '../../level/words.ts';

/** There are plenty of books, and none of them is on the table. */
export class Level3_5 extends level({ numLabel: NumberPad }) {
  openTouch() {
    ask(this.numLabel, 0, right);
  }
}
