import { level, Node, right, tap, wrong } from '../../level/words.ts';
import { upsideDown } from './twist.ts';

/** What a face tells depends on which way up it is. */
export class LevelSorrel17_88 extends level({ man: Node, wallet: Node }) {
  openTouch() {
    const { man, wallet } = this;
    // Also for whoever pulls at his head, or gives him the wallet that he thinks of.
    tap([man, wallet], wrong, { at: 'release' });
    upsideDown(man, () => right(man));
  }
}
