import type { Reading } from '../../engine/motion.ts';
import { ask, display, level, Node, NumberPad, right, standsOnHead, standsUpright } from '../../level/words.ts';

/** Bats hang by their feet, and so their blackboard is written for them. */
export class LevelPell8_38 extends level({ equation: Node, textNum: NumberPad }) {
  private isOnHead = false;

  openTouch() {
    this.setAccelerometerEnabled(true);
    // Whoever holds the phone as the bats would reads a six where the pad says nine.
    const isSix = (entry: string) => entry === '6' || (this.isOnHead && entry === '9');
    ask(this.textNum, isSix, spot => {
      display(this.equation, 'solved');
      right(spot, 1.55);
    });
  }

  onAccelerometerChange(reading: Reading) {
    if (standsOnHead(reading)) this.isOnHead = true;
    else if (standsUpright(reading)) this.isOnHead = false;
  }
}
