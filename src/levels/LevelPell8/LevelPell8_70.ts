import { ask, display, level, Node, NumberPad, right } from '../../level/words.ts';

/** The star is not alone on its pan. */
export class LevelPell8_70 extends level({ balance: Node, textNum: NumberPad }) {
  openTouch() {
    ask(this.textNum, 8, spot => {
      display(this.balance, 'weighed');
      right(spot, 1.55);
    });
  }
}
