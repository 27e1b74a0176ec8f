import { samePoint } from '../../engine/geometry.ts';
import {
  click,
  display,
  goHome,
  level,
  listen,
  Node,
  OneFinger,
  right,
  settleAt,
  trade,
  wrongTap,
} from '../../level/words.ts';

/** 213+948=567 comes true when digits trade places: 219+348=567, or any other sum that is right. */
export class LevelSorrel17_65 extends level({ icon: Node, bt: Node, numNodeArr: [Node] }) {
  openTouch() {
    const { icon, numNodeArr } = this;
    const start = numNodeArr.map(digit => digit.position);
    const seatOf = ({ state }: Node) => start.findIndex(place => samePoint(place, state.startPos!));

    const judge = () => {
      const digits: string[] = [];
      for (const digit of numNodeArr) digits[seatOf(digit)] = digit.name;
      const [above, below, sum] = [0, 3, 6].map(first => Number(digits.slice(first, first + 3).join('')));
      if (above + below !== sum) return;
      display(icon, 'solved');
      right(icon);
    };
    const hand = new OneFinger();
    trade(numNodeArr, judge, { guard: hand, start: click, miss: wrongTap });
    const reset = () => {
      if (hand.touch) return;
      for (const [place, digit] of numNodeArr.entries()) {
        settleAt(digit, start[place]);
        goHome(digit, 0.1);
      }
    };
    listen(this.bt, { start: reset });
  }
}
