import { turnTo } from '../../engine/actions.ts';
import { decoy, level, liesLeft, liesRight, Node, right, tilt, vibrate } from '../../level/words.ts';

/** A compass can't be talked round; but one can turn what it lies on. */
export class LevelPell8_42 extends level({ direction: Node, treasure: Node }) {
  openTouch() {
    const { direction, treasure } = this;
    decoy(direction);
    // A needle that stays upright, while the map turns below it, points at the cross after a turn to the left.
    tilt(
      reading => liesRight(reading) || liesLeft(reading),
      () => {
        vibrate();
        direction.run(turnTo(0.5, 90));
        treasure.active = true;
        right(direction, 2);
      },
    );
  }
}
