import { isDrawnAt } from '../../engine/silhouettes.ts';
import type { TouchEvent } from '../../engine/touches.ts';
import { display, level, Node, right, tap, wrong } from '../../level/words.ts';

/** Everybody waves the same hand, but for one, and that is never the same one. */
export class LevelSorrel17_33 extends level({ mainLayer: Node, singer: Node }) {
  openTouch() {
    const hands = this.mainLayer.children;
    const odd = hands[Math.floor(hands.length * Math.random())];
    odd.scaleX *= -1;
    // The hands in front hold their empty corners before those behind: meant is the one that is seen under the finger.
    const isMeant = ({ touch, current }: TouchEvent) =>
      odd === ([...hands].reverse().find(hand => isDrawnAt(hand, touch.location)) ?? current);
    tap(hands, event => {
      if (!isMeant(event)) return wrong(event);
      right(event);
      display(this.singer, 'delighted');
    });
  }
}
