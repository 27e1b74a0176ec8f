import { closerTo, display, drag, goHome, level, Node, nothing, right, tapDecoy } from '../../level/words.ts';

/** No scissors in the house, but two fingers that look like some. */
export class LevelSorrel17_55 extends level({
  giftbox1: Node,
  giftbox2: Node,
  hand: Node,
  indoor: Node,
}) {
  openTouch() {
    const { giftbox1, giftbox2, hand, indoor } = this;
    tapDecoy(indoor, giftbox1, giftbox2);
    const cut = () => {
      right(giftbox2);
      display(giftbox2, 'giftbox2_1');
      display(indoor, 'glad');
      goHome(hand);
    };
    drag(hand, closerTo(giftbox2, giftbox1), cut, { miss: nothing });
  }
}
