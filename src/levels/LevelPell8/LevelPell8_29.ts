import { decoy, display, grip, halfRight, level, listen, Node, right } from '../../level/words.ts';

/** The neighbours dance; the bear sleeps as soon as both of his ears are covered. */
export class LevelPell8_29 extends level({
  bear: Node,
  left: Node,
  right: Node,
  soundbox_1: Node,
  soundbox_2: Node,
  hand_1: Node,
  hand_2: Node,
}) {
  openTouch() {
    decoy(this.soundbox_1, this.soundbox_2, this.bear);
    const isCovered = [this.left, this.right].map((ear, side) => {
      const hand = [this.hand_1, this.hand_2][side];
      listen(ear, { start: () => (hand.active = true) });
      return grip(ear, event => {
        if (isCovered[1 - side]()) {
          display(this.bear, 'bear_2');
          return right(event, 1.55);
        }
        hand.active = false;
        // One ear is half of it.
        halfRight(event);
      });
    });
  }
}
