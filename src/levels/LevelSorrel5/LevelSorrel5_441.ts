import { level, Node, right, tap } from '../../level/words.ts';
import { Checkpoint } from './Checkpoint.ts';

/** Not the one with the dark glasses. */
export class LevelSorrel5_441 extends level({ gun: Node }, Checkpoint) {
  openTouch() {
    super.openTouch();
    tap(this.gun, right);
  }
}
