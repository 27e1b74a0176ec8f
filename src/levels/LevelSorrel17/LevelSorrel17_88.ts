import { decoy, level, Node, right, standsOnHead, tilt, turnAlong } from '../../level/words.ts';

/** What a face tells depends on which way up it is. */
export class LevelSorrel17_88 extends level({ man: Node }) {
  openTouch() {
    const { man } = this;
    decoy(man);
    tilt(standsOnHead, () => {
      right(man);
      turnAlong(man, 180);
    });
  }
}
