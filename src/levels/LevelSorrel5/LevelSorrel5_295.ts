import { moveBy } from '../../engine/actions.ts';
import { decoy, display, dragDecoy, level, Node, nothing, right, spread, swipe } from '../../level/words.ts';

/** She is half red and half blue: for she is two, and two fingers part them. */
export class LevelSorrel5_295 extends level({
  bag: Node,
  flower: Node,
  lipstick: Node,
  girl1: Node,
  girl2: Node,
  girlCheckNode: Node,
}) {
  openTouch() {
    const { girl1, girl2, girlCheckNode } = this;
    dragDecoy(this.bag, this.flower, this.lipstick);
    decoy(girlCheckNode);
    const part = () => {
      display(girl1, 'blue');
      girl2.active = true;
      girl1.run(moveBy(0.2, 120, 0));
      girl2.run(moveBy(0.2, -120, 0));
      right(girlCheckNode);
    };
    spread(girlCheckNode, part, { distance: 130 });
    // One finger may as well pull one half away from the other.
    swipe(girlCheckNode, ['left', 'right'], part, { tap: nothing });
  }
}
