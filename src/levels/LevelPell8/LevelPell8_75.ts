import { moveTo, turnBy } from '../../engine/actions.ts';
import type { Reading } from '../../engine/motion.ts';
import { decoy, display, grip, level, Node, right, Shakes, solved, vibrate, wrong } from '../../level/words.ts';

/** One die shows a six already. Whoever keeps a finger on it while shaking gets the other one. */
export class LevelPell8_75 extends level({ box_1: Node, box_2: Node, plane: Node }) {
  private shakes = new Shakes();
  private isRolling = false;
  private isHeld = () => false;

  openTouch() {
    this.isHeld = grip(this.box_1);
    decoy(this.box_2);
    this.setAccelerometerEnabled(true);
  }

  onAccelerometerChange(reading: Reading) {
    if (this.gameOver || this.isRolling || !this.shakes.enough(reading)) return;
    const { box_1, box_2 } = this;
    const wins = this.isHeld();
    if (wins) {
      solved();
      this.setAccelerometerEnabled(false);
    }
    vibrate();
    this.isRolling = true;
    for (const die of [box_1, box_2]) die.run(turnBy(1, 1080));
    this.after(1, () => {
      this.isRolling = false;
      display(box_2, `box_${wins ? 6 : 1 + Math.floor(5 * Math.random())}`);
      if (!wins) return wrong(box_2);
      this.plane.run(moveTo(0.8, 0, 60));
      right(box_2, 1.55);
    });
  }
}
