import { display, level, Node, right, tapDecoy, wipe } from '../../level/words.ts';

/** Frost covers the names. Only one of the bottles is what it pretends to be. */
export class LevelSorrel13_35 extends level({ cokeArr: [Node], blotArr: [Node], girl: Node }) {
  openTouch() {
    const { cokeArr, blotArr, girl } = this;
    const [real] = cokeArr;
    const [clue] = blotArr;
    tapDecoy(...cokeArr);
    wipe(blotArr, () => {
      if (!clue.state.isRubOver) return;
      display(real, 'open');
      display(girl, 'glad');
      right(real, 1.6);
    });
  }
}
