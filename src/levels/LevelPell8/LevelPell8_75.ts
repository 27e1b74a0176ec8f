import { call, moveTo, sequence, turnBy } from '../../engine/actions.ts';
import type { Reading } from '../../engine/motion.ts';
import {
  decoy,
  display,
  forAWhile,
  grip,
  level,
  Node,
  right,
  Shakes,
  solved,
  vibrate,
  wrong,
} from '../../level/words.ts';

/** One die shows a six already. Whoever keeps a finger on it while shaking gets the other one. */
export class LevelPell8_75 extends level({ box_1: Node, box_2: Node, plane: Node }) {
  private shakes = new Shakes();
  private isHeld = () => false;

  openTouch() {
    this.isHeld = grip(this.box_1);
    decoy(this.box_2);
    this.setAccelerometerEnabled(true);
  }

  onAccelerometerChange(reading: Reading) {
    const { box_1, box_2, plane } = this;
    if (this.gameOver || box_1.running() || !this.shakes.enough(reading)) return;
    vibrate();
    const roll = (judge: () => void) => {
      box_1.run(turnBy(1, 1080));
      box_2.run(sequence(turnBy(1, 1080), call(judge)));
    };
    if (!this.isHeld()) {
      const pips = 1 + Math.floor(5 * Math.random());
      const miss = () => roll(() => wrong(box_2));
      return forAWhile(1.1, [box_1, box_2], miss, () => display(box_2, `box_${pips}`));
    }
    solved();
    this.setAccelerometerEnabled(false);
    roll(() => {
      display(box_2, 'box_6');
      plane.run(moveTo(0.8, 0, 60));
      right(box_2, 1.55);
    });
  }
}
