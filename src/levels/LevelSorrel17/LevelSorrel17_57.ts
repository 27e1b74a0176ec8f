import { moveBy } from '../../engine/actions.ts';
import { decoy, display, level, Node, nothing, right, swipe, type TouchEvent, tap, wrong } from '../../level/words.ts';

/** Passengers get in on the right. So the side without a door is the left one, and the bus drives to the left. */
export class LevelSorrel17_57 extends level({ bus: Node, btLeft: Node, btRight: Node }) {
  openTouch() {
    const drive = (event: TouchEvent) => {
      right(event);
      display(this.bus, 'driving');
      this.bus.run(moveBy(1, -46, 0));
    };
    tap(this.btLeft, drive);
    decoy(this.btRight);
    // One may also push the bus itself.
    swipe(this.bus, 'left', drive, { tap: nothing });
    swipe(this.bus, 'right', wrong, { tap: nothing });
  }
}
