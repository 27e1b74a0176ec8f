import { moveTo } from '../../engine/actions.ts';
import type { Reading } from '../../engine/motion.ts';
import { dragDecoy, grip, level, liesLeft, liesRight, Node, right, vibrate } from '../../level/words.ts';

/** Between these the table is free. */
const [LEFT, RIGHT] = [-190, 190];

/** Here the photograph comes to lie beside its envelope. */
const OUT = 129;

/** The photograph slides out of the open end when the table tilts, if only the envelope is held back. */
export class LevelSorrel5_218 extends level({
  photo: Node,
  envelope: Node,
  fire: Node,
  hammer: Node,
  water: Node,
}) {
  private isHeld = () => false;
  /** Both have slid to the right. */
  private isMoved = false;

  openTouch() {
    dragDecoy(this.fire, this.hammer, this.water);
    this.isHeld = grip(this.envelope);
    this.setAccelerometerEnabled(true);
  }

  onAccelerometerChange(reading: Reading) {
    if (this.gameOver) return;
    if (!this.isMoved && liesRight(reading, 0.8, 0.2)) {
      if (this.isHeld()) this.slideOut();
      else this.slideTo(RIGHT);
    } else if (this.isMoved && liesLeft(reading, 0.8, 0.2)) this.slideTo(LEFT);
  }

  private slideTo(x: number) {
    this.isMoved = x === RIGHT;
    for (const thing of [this.photo, this.envelope]) thing.run(moveTo(1, x, thing.y));
  }

  private slideOut() {
    const { photo } = this;
    vibrate();
    this.setAccelerometerEnabled(false);
    photo.run(moveTo(1, OUT, photo.y));
    right(photo);
  }
}
