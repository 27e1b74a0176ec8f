import { ask, display, level, Node, NumberPad, right } from '../../level/words.ts';

/** A wolf goes about in the flock: soon no sheep will be left here, however many are born. */
export class LevelSorrel17_6 extends level({ icon: Node, pad: NumberPad }) {
  openTouch() {
    ask(this.pad, 0, spot => {
      display(this.icon, 'wolf');
      right(spot);
    });
  }
}
