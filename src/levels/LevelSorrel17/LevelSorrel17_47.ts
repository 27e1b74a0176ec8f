import { ask, display, level, Node, NumberPad, right } from '../../level/words.ts';

/** The judge of the air show counts where trails cross. */
export class LevelSorrel17_47 extends level({ icon: Node, pad: NumberPad }) {
  openTouch() {
    ask(this.pad, 4, spot => {
      display(this.icon, 'solved');
      right(spot);
    });
  }
}
