import { level, Node, right, standsOnHead, tap, tilt, turnAlong, wrong } from '../../level/words.ts';

/** What a face tells depends on which way up it is. */
export class LevelSorrel17_88 extends level({ man: Node, wallet: Node }) {
  openTouch() {
    const { man, wallet } = this;
    // Also for whoever tries to turn his head, or to give him the wallet that he thinks of.
    tap([man, wallet], wrong, { at: 'release' });
    tilt(standsOnHead, () => {
      right(man);
      turnAlong(man, 180);
    });
  }
}
