import type { Touch, TouchEvent } from '../../engine/touches.ts';
import { Alarm, display, isOn, level, listen, Node, right, wrong } from '../../level/words.ts';

/** Whichever hand one opens, the coin is in the other one; so both have to open at once. */
export class LevelSorrel17_48 extends level({ coinLeft: Node, handLeft: Node, handRight: Node }) {
  openTouch() {
    const hands = [this.handLeft, this.handRight];
    const alarm = new Alarm();
    let fingers: Touch[] = [];
    let isOpen = false;

    const show = (picture: string, some: Node[]) => {
      isOpen = picture === 'hand2';
      for (const hand of some) display(hand, picture);
    };
    /** Fingers that land together needn't lift together. */
    const judge = () => {
      const chosen = hands.filter(hand => fingers.some(finger => isOn(finger, hand.worldBox)));
      fingers = [];
      if (!chosen.length) return;
      show('hand2', chosen);
      if (chosen.length === hands.length) {
        this.coinLeft.active = true;
        right(this.node);
      } else {
        wrong(this.node);
        this.after(1, () => show('hand1', hands));
      }
    };
    const start = ({ touch }: TouchEvent) => {
      if (!isOpen) fingers.push(touch);
    };
    const release = ({ touch }: TouchEvent) => {
      if (fingers.includes(touch) && !alarm.pending) alarm.set(0.2, judge);
    };
    listen(this.node, { start, release });
  }
}
