import { level } from '../../level/words.ts';
import { FoldFingers } from './FoldFingers.ts';

/** The little painter waits for a thumbs-up. */
export class LevelSorrel17_83 extends level({}, FoldFingers) {
  openTouch() {
    this.raise(this.finger1);
  }
}
