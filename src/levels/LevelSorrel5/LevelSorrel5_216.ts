import { decoy, display, gripTogether, level, Node, right, vanish, wrongTap } from '../../level/words.ts';

/** One is pretty, the other one warm. So she wears one over the other. */
export class LevelSorrel5_216 extends level({ girl: Node, clothes1: Node, clothes2: Node }) {
  openTouch() {
    const { girl, clothes1, clothes2 } = this;
    decoy(girl);
    const wearBoth = () => {
      right(clothes1);
      right(clothes2);
      vanish(clothes1);
      vanish(clothes2);
      display(girl, 'both');
    };
    gripTogether([clothes1, clothes2], wearBoth, { letGo: wrongTap });
  }
}
