import { display, drag, level, Node, nothing, onto, right, tapDecoy } from '../../level/words.ts';

/** The lamp is broken, but somebody has just had a bright idea. */
export class LevelSorrel13_121 extends level({
  black: Node,
  bulb1: Node,
  bulb1_1: Node,
  bulb2: Node,
  inventor: Node,
}) {
  openTouch() {
    const { black, bulb1, bulb1_1, bulb2 } = this;
    tapDecoy(black);
    const light = () => {
      bulb1_1.active = true;
      for (const gone of [bulb1, bulb2, black]) gone.active = false;
      display(this.inventor, 'proud');
      right(bulb1);
    };
    drag(bulb2, onto(bulb1), light, { tap: nothing, miss: nothing });
  }
}
