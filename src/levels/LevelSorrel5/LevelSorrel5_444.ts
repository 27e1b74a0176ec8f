import { level, Node } from '../../level/words.ts';
import { Checkpoint } from './Checkpoint.ts';

/** Three in the same suit, before the same lockers. Only one of them carries what has to be marked. */
export class LevelSorrel5_444 extends level({ girl1: Node }, Checkpoint) {
  protected get culprit() {
    return this.girl1;
  }
}
