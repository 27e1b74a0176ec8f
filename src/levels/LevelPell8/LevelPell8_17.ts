import { ask, level, NumberPad, right } from '../../level/words.ts';

/** Three pills are in their pack, and two have rolled away. */
export class LevelPell8_17 extends level({ textNum: NumberPad }) {
  openTouch() {
    ask(this.textNum, 5, spot => right(spot, 1.55));
  }
}
