import { level, Node, right, tap, tapDecoy } from '../../level/words.ts';

/** Six rings that look the same; but only one of them stands in a number. */
export class LevelSorrel13_102 extends level({ bg: Node, circle: Node, checkNode: Node }) {
  openTouch() {
    const found = () => {
      this.circle.active = true;
      right(this.circle);
    };
    tapDecoy(this.bg);
    tap(this.checkNode, found, { still: true });
  }
}
