import { ask, display, level, Node, NumberPad, right } from '../../level/words.ts';

/** 22 without 20 is 2, and that pays for the carrot twice. */
export class LevelSorrel17_36 extends level({ icon: Node, pad: NumberPad }) {
  openTouch() {
    ask(this.pad, 1, spot => {
      display(this.icon, 'sold');
      right(spot);
    });
  }
}
