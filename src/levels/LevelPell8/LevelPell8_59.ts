import { ask, display, level, Node, NumberPad, right } from '../../level/words.ts';

/** The mother is a daughter as well, so one chair is enough for both. */
export class LevelPell8_59 extends level({ role: Node, textNum: NumberPad }) {
  openTouch() {
    ask(this.textNum, 3, spot => {
      display(this.role, 'family');
      right(spot, 1.55);
    });
  }
}
