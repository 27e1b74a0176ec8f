import { ask, level, NumberPad, right } from '../../level/words/pell.ts';

/** A scoop is 2, a glass 3, a stick 4; and the last line has fewer scoops and sticks than those above. */
export class LevelPell8_92 extends level({ textNum: NumberPad }) {
  openTouch() {
    ask(this.textNum, 16, spot => right(spot, 1.55));
  }
}
