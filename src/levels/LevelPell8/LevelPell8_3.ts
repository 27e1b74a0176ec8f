import { easeIn, moveBy } from '../../engine/actions.ts';
import { dragDecoy, level, Node, right, turn } from '../../level/words.ts';

/** Brute force does nothing to a valve: it comes off when it is turned twice to the left. */
export class LevelPell8_3 extends level({ valve: Node, hammer: Node, brick: Node, bomb: Node }) {
  openTouch() {
    dragDecoy(this.hammer, this.brick, this.bomb);
    const { valve } = this;
    turn(valve, (event, total) => {
      // On its way out it comes nearer: so one sees that the turning helps.
      valve.scale = 1 + Math.min(720, Math.max(0, -total)) / 4800;
      if (total > -720) return;
      valve.run(moveBy(1, 0, -200, easeIn));
      right(event, 2);
    });
  }
}
