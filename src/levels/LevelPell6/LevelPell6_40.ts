import { moveBy, together, turnBy } from '../../engine/actions.ts';
import { dragDecoy, level, Node, right, tap, unlisten } from '../../level/words.ts';

/** A tap sends a whole apple flying, so five taps take five apples. */
export class LevelPell6_40 extends level({ apple1: Node, apple2: Node }) {
  openTouch() {
    dragDecoy(...this.apple2.children);
    let left = 5;
    tap(this.apple1.children, event => {
      const apple = event.current;
      unlisten(apple);
      apple.run(together(moveBy(1, left % 2 ? 1000 : -1000, 1000), turnBy(1, 1800)));
      left--;
      if (left === 0) right(event, 1.5);
    });
  }
}
