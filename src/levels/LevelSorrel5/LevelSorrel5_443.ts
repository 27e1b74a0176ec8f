import { level, Node, right, tap } from '../../level/words.ts';
import { Checkpoint } from './Checkpoint.ts';

/** Two before their own door, and both are sure that the other one has it. */
export class LevelSorrel5_443 extends level({ key: Node }, Checkpoint) {
  openTouch() {
    super.openTouch();
    tap(this.key, right);
  }
}
