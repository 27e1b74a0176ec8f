import { easeIn, moveBy } from '../../engine/actions.ts';
import { dragDecoy, level, Node, right, turn } from '../../level/words.ts';

/** Brute force does nothing to a valve: it comes off when it is turned twice to the left. */
export class LevelPell8_3 extends level({ valve: Node, hammer: Node, brick: Node, bomb: Node }) {
  openTouch() {
    dragDecoy(this.hammer, this.brick, this.bomb);
    turn(this.valve, (event, total) => {
      if (total > -720) return;
      this.valve.run(moveBy(1, 0, -200, easeIn));
      right(event, 2);
    });
  }
}
