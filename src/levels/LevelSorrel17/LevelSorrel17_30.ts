import { easeIn, moveTo, scaleTo, together } from '../../engine/actions.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** What flies highest is the child: people have been on the moon. */
export class LevelSorrel17_30 extends level({
  airplane: Node,
  baby: Node,
  cloud: Node,
  eagle: Node,
  hotairballoon: Node,
  moon: Node,
  pig: Node,
}) {
  openTouch() {
    decoy(this.airplane, this.cloud, this.eagle, this.hotairballoon, this.moon, this.pig);
    const liftOff = (event: TouchEvent) => {
      right(event);
      display(this.baby, 'liftoff');
      this.baby.run(together(moveTo(0.9, 185, 250, easeIn), scaleTo(0.9, 0.25)));
    };
    // Also for whoever wants to carry the child up there.
    tap(this.baby, liftOff, { at: 'release' });
  }
}
