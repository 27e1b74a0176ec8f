import { ask, display, Keypad, level, Node, right } from '../../level/words.ts';

/** Whatever has lain in the earth for a thousand years has become a spirit: with wine, that makes alcohol. */
export class LevelPell8_65 extends level({ jar: Node, resultLab: Keypad }) {
  openTouch() {
    ask(this.resultLab, '酒精', spot => {
      display(this.jar, 'spirit');
      right(spot, 2);
    });
  }
}
