import { ask, display, level, Node, NumberPad, right } from '../../level/words.ts';

/** A clock counts its hour, a shape its corners and a hand its fingers. */
export class LevelSorrel17_76 extends level({ icon: Node, pad: NumberPad }) {
  openTouch() {
    ask(this.pad, 14, spot => {
      display(this.icon, 'solved');
      right(spot);
    });
  }
}
