import { ask, display, level, Node, NumberPad, right } from '../../level/words.ts';

/** The brothers share their two sisters. */
export class LevelSorrel17_14 extends level({ family: Node, table: Node, pad: NumberPad }) {
  openTouch() {
    ask(this.pad, 5, spot => {
      display(this.family, 'all');
      display(this.table, 'laid');
      right(spot);
    });
  }
}
