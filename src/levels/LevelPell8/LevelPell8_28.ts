import { ask, display, level, Node, NumberPad, right } from '../../level/words.ts';

/** Cut across, this number falls into two rings; cut down the middle, it leaves a three. */
export class LevelPell8_28 extends level({ equation: Node, textNum: NumberPad }) {
  openTouch() {
    ask(this.textNum, 8, spot => {
      display(this.equation, 'solved');
      right(spot, 1.55);
    });
  }
}
