import { easeIn, moveBy } from '../../engine/actions.ts';
import { animate, level, Node, nothing, right, swipe, tap, wrong } from '../../level/words.ts';

/** The wisest of all tricks is to run away, and home is not far. */
export class LevelSorrel17_134 extends level({ coop: Node, rooster: Node, snake: Node }) {
  openTouch() {
    const { rooster } = this;
    const flee = () => {
      right(this.snake, 1.6);
      animate(rooster, ['rooster1', 'rooster2', 'rooster3'], 0.3, { wrapMode: 'loop' });
      rooster.run(moveBy(1.2, -110, 0, easeIn));
    };
    swipe(this.node, 'right', wrong, { tap: nothing });
    swipe(this.node, 'left', flee);
    tap(this.coop, flee, { still: true, shared: true });
  }
}
