import { level, Node } from '../../level/words.ts';
import { Checkpoint } from './Checkpoint.ts';

/** A dog at the stall, and no hot dog: it wasn't the dog. */
export class LevelSorrel5_442 extends level({ girl1: Node, man2: Node, dog3: Node }, Checkpoint) {
  protected get culprit() {
    return this.man2;
  }

  protected get relieved() {
    return [this.girl1, this.dog3];
  }
}
