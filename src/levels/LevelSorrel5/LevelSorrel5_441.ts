import { level, Node } from '../../level/words.ts';
import { Checkpoint } from './Checkpoint.ts';

/** Not the one with the dark glasses. */
export class LevelSorrel5_441 extends level({ girl1: Node }, Checkpoint) {
  protected get culprit() {
    return this.girl1;
  }
}
