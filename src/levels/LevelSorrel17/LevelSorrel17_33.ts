import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** Everybody waves the same hand, but for one, and that is never the same one. */
export class LevelSorrel17_33 extends level({ mainLayer: Node, singer: Node }) {
  openTouch() {
    const hands = this.mainLayer.children;
    const odd = hands[Math.floor(hands.length * Math.random())];
    odd.scaleX *= -1;
    decoy(...hands.filter(hand => hand !== odd));
    tap(odd, event => {
      right(event);
      display(this.singer, 'delighted');
    });
  }
}
