import { level, Node } from '../../level/words.ts';
import { Checkpoint } from './Checkpoint.ts';

/** Two before their own door, and both are sure that the other one has it. */
export class LevelSorrel5_443 extends level({ girl1: Node, man2: Node }, Checkpoint) {
  protected get culprit() {
    return this.girl1;
  }

  protected get relieved() {
    return [this.girl1, this.man2];
  }
}
