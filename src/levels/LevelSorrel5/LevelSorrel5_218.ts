import { moveTo } from '../../engine/actions.ts';
import type { Reading } from '../../engine/motion.ts';
import { dragDecoy, grip, level, liesRight, Node, right, vibrate } from '../../level/words.ts';

/** The envelope lies on the left, and so far it can slide. */
const [HOME, EDGE] = [-130, 190];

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
  /** Both have slid to the right, and come back when the phone is upright again. */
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
      else this.slideTo(EDGE);
    } else if (this.isMoved && reading.x < 0.3) this.slideTo(HOME);
  }

  private slideTo(x: number) {
    this.isMoved = x === EDGE;
    for (const thing of [this.photo, this.envelope]) {
      thing.stop();
      thing.run(moveTo(0.7, x, thing.y));
    }
  }

  private slideOut() {
    const { photo } = this;
    vibrate();
    this.setAccelerometerEnabled(false);
    photo.stop();
    photo.run(moveTo(1, OUT, photo.y));
    right(photo);
  }
}
