import { level } from '../../level/words.ts';
import { FoldFingers } from './FoldFingers.ts';

/** The stands want to know which place it was: the first. A thumb says so, too. */
export class LevelSorrel17_98 extends level({}, FoldFingers) {
  openTouch() {
    this.raise(this.finger2, this.finger1);
  }
}
