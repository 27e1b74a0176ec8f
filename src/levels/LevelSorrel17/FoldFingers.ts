import { display, level, Node, right, tap, tapDecoy } from '../../level/words.ts';

/** A hand says something as soon as only the right finger is up, or one that is as good; on the way there nothing is wrong. */
export class FoldFingers extends level({
  boy: Node,
  hand: Node,
  finger1: Node,
  finger2: Node,
  finger3: Node,
  finger4: Node,
  finger5: Node,
}) {
  protected raise(...wanted: Node[]) {
    const { boy, hand, finger1, finger2, finger3, finger4, finger5 } = this;
    const fingers = [finger1, finger2, finger3, finger4, finger5];
    tapDecoy(boy);
    for (const finger of fingers) {
      const fold = () => {
        finger.opacity = finger.opacity ? 0 : 255;
        const isUp = (one: Node) => one.opacity > 0;
        // The middle finger has manners: it never stands up alone, nor with only the thumb beside it.
        if (![finger2, finger4, finger5].some(isUp)) finger3.opacity = 0;
        const [up, ...others] = fingers.filter(isUp);
        if (others.length || !wanted.includes(up)) return;
        display(boy, 'boy2');
        right(hand);
      };
      // Some stroke it down into the palm.
      tap(finger, fold, { at: 'release' });
    }
  }
}
