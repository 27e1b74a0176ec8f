import { display, level, Node, nothing, right, tapDecoy, wipe } from '../../level/words.ts';

/** Frost covers the names. Only one of the bottles is what it pretends to be. */
export class LevelSorrel13_35 extends level({ cokeArr: [Node], blotArr: [Node], girl: Node }) {
  openTouch() {
    const { cokeArr, blotArr, girl } = this;
    const [real] = cokeArr;
    const [clue, ...others] = blotArr;
    tapDecoy(...cokeArr);
    for (const blot of others) wipe(blot, nothing, { rest: 0 });
    wipe(clue, () => {
      display(real, 'open');
      display(girl, 'glad');
      right(real, 1.6);
    });
  }
}
