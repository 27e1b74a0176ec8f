import { decoy, level, Node, right, standsOnHead, tilt, turnAlong } from '../../level/words.ts';

/** The bat is right: seen from below it says 16 = 8 + 8. */
export class LevelSorrel13_29 extends level({ formula: Node }) {
  openTouch() {
    const { formula } = this;
    decoy(formula);
    tilt(standsOnHead, () => {
      right(formula);
      turnAlong(formula, 180);
    });
  }
}
