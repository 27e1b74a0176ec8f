import { level, Node, right, standsOnHead, tap, tilt, turnAlong, wrong } from '../../level/words.ts';

/** What a face tells depends on which way up it is. */
export class LevelSorrel17_88 extends level({ man: Node }) {
  openTouch() {
    const { man } = this;
    // Also for whoever tries to turn his head.
    tap(man, wrong, { at: 'release' });
    tilt(standsOnHead, () => {
      right(man);
      turnAlong(man, 180);
    });
  }
}
