import { click, display, level, Node, right, tap, wipe, wrong, wrongTap } from '../../level/words.ts';

/** No chalk is left to make an E of the F. But the E has a stroke too many. */
export class LevelPell5_37 extends level({
  fSpr: Node,
  equalSpr: Node,
  eSpr1: Node,
  eSpr2: Node,
  checkNode: Node,
  sun: Node,
}) {
  openTouch() {
    const { eSpr2 } = this;
    tap([this.fSpr, this.equalSpr, this.eSpr1], wrongTap, { at: 'end', still: true });
    const solve = () => {
      display(this.sun, 'laughing');
      right(eSpr2, 2.5);
    };
    wipe(eSpr2, solve, { by: this.checkNode, release: click, tap: wrong });
  }
}
