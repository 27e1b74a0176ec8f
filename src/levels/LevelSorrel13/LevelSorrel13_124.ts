import { fadeIn } from '../../engine/actions.ts';
import type { Reading } from '../../engine/motion.ts';
import { display, level, Node, right, standsOnHead, tap, wrong } from '../../level/words.ts';

/** So far the water leans in its tube, in degrees. */
const STEEPEST = 32;

/** No pouring from one to another: nothing is just as much as nothing. */
export class LevelSorrel13_124 extends level({ waterArr: [Node], surfaces: [Node], spill: Node, chemist: Node }) {
  openTouch() {
    tap(this.waterArr, wrong, { at: 'release' });
    this.setAccelerometerEnabled(true);
  }

  onAccelerometerChange(reading: Reading) {
    if (this.gameOver) return;
    if (standsOnHead(reading)) return this.empty();
    // It stays level however the phone is held, and so tells what could be done with it.
    const slope = (Math.atan2(-reading.x, Math.max(Math.abs(reading.y), 0.3)) * 180) / Math.PI;
    for (const surface of this.surfaces) surface.rotation = Math.max(-STEEPEST, Math.min(slope, STEEPEST));
  }

  private empty() {
    this.setAccelerometerEnabled(false);
    for (const water of this.waterArr) display(water, 'water0');
    for (const surface of this.surfaces) surface.active = false;
    this.spill.run(fadeIn(0.3));
    display(this.chemist, 'drenched');
    right(this.node);
  }
}
