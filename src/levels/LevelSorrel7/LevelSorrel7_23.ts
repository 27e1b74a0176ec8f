import { fadeIn } from '../../engine/actions.ts';
import {
  decoy,
  display,
  drag,
  isTurned,
  level,
  Node,
  nothing,
  right,
  takenOff,
  turn,
  vanish,
  wrong,
} from '../../level/words.ts';

/** She is drenched and shivers, and he has a hot-water bottle in his hand. It belongs on her back. */
export class LevelSorrel7_23 extends level({ boy: Node, girl: Node, clothes: Node, hand1: Node, smoke: Node }) {
  openTouch() {
    const { boy, girl, clothes, hand1 } = this;
    drag(clothes, takenOff, () => vanish(clothes), { fingers: 2 });
    decoy(girl);
    for (const by of [boy, hand1])
      turn(hand1, nothing, {
        by,
        within: [330, 65],
        release: event => (isTurned(hand1, [57, 68]) ? this.warm() : wrong(event)),
      });
  }

  private warm() {
    display(this.boy, 'glad');
    display(this.girl, 'warm');
    this.smoke.run(fadeIn(0.3));
    right(this.node);
  }
}
