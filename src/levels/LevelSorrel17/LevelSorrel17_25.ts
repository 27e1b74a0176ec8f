import { click, inTurn, level, Node, right, wipe, wrong } from '../../level/words/sorrel.ts';

/** The prize is printed inside the cap, under a silver coating. */
export class LevelSorrel17_25 extends level({ cap1: Node, cap2: Node }) {
  openTouch() {
    wipe(this.cap2, () => right(this.cap2), { tap: inTurn(click, wrong) });
  }
}
