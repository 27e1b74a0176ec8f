import { samePoint } from '../../engine/geometry.ts';
import { display, goHome, level, Node, right, settleAt, tap, trade, wrongTap } from '../../level/words.ts';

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
    trade(numNodeArr, judge, { miss: wrongTap });
    tap(
      this.bt,
      () => {
        for (const [place, digit] of numNodeArr.entries()) {
          settleAt(digit, start[place]);
          goHome(digit, 0.1);
        }
      },
      { at: 'start' },
    );
  }
}
