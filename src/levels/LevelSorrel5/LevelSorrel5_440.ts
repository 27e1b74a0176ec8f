import { level, Node, right, tap } from '../../level/words.ts';
import { Checkpoint } from './Checkpoint.ts';

/** The bride's ring is in good hands: the smallest. */
export class LevelSorrel5_440 extends level({ ring: Node }, Checkpoint) {
  openTouch() {
    super.openTouch();
    tap(this.ring, right);
  }
}
