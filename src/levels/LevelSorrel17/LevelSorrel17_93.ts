import { ask, display, Keypad, level, Node, right } from '../../level/words.ts';

/** February has 28 days and no more, but all the others have them as well. */
export class LevelSorrel17_93 extends level({ months: Node, keypad: Keypad }) {
  openTouch() {
    ask(this.keypad, 12, spot => {
      display(this.months, 'all');
      right(spot);
    });
  }
}
