import { ask, level, NumberPad, right } from '../../level/words.ts';

/** Nobody shares a bill when a friend treats. */
export class LevelSorrel18_21 extends level({ pad: NumberPad }) {
  openTouch() {
    ask(this.pad, 50, right);
  }
}
