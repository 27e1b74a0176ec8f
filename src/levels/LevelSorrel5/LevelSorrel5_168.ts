import { ask, findCompanion, hold, level, Node, NumberPad, right } from '../../level/words.ts';

/** The saying on the board knows how many cattle there are: nine, and one hair. */
export class LevelSorrel5_168 extends level({ cattle: Node, pad: NumberPad }) {
  openTouch() {
    ask(this.pad, 9, right);
    hold(this.cattle, 1.5, () => findCompanion('LevelCase8_LongPressCow'));
  }
}
