import { ask, display, Keypad, level, Node, right, tap } from '../../level/words.ts';

/** Three stamps, but nobody says that each has to be used. */
export class LevelPell7_29 extends level({ clerk: Node, three: Node, six: Node, nine: Node, resultLab: Keypad }) {
  openTouch() {
    const { resultLab } = this;
    const stamps = { 3: this.three, 6: this.six, 9: this.nine };
    for (const [digit, stamp] of Object.entries(stamps)) tap(stamp, event => resultLab.clickKey(event, digit));
    ask(resultLab, '999', spot => {
      display(this.clerk, 'glad');
      right(spot, 2);
    });
  }
}
