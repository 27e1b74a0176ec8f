import { level, Node } from '../../level/words.ts';
import { Checkpoint } from './Checkpoint.ts';

/** The bride's ring is in good hands: the smallest. */
export class LevelSorrel5_440 extends level({ girl2: Node, girl1: Node }, Checkpoint) {
  protected get culprit() {
    return this.girl2;
  }

  protected get relieved() {
    return [this.girl1];
  }
}
