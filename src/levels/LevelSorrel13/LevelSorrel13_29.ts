import { level, Node, right, standsOnHead, tap, tilt, turnAlong, wrong } from '../../level/words.ts';

/** The bat is right: seen from below it says 16 = 8 + 8. */
export class LevelSorrel13_29 extends level({ formula: Node }) {
  openTouch() {
    const { formula } = this;
    tap(formula, wrong);
    tilt(standsOnHead, () => {
      right(formula);
      turnAlong(formula, 180);
    });
  }
}
