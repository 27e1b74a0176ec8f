import type { Touch } from '../../engine/touches.ts';
import { Alarm, display, displayFor, isOn, level, listen, Node, right, wrong } from '../../level/words.ts';

/** Whichever hand one opens, the coin is in the other one; so both have to open at once. */
export class LevelSorrel17_48 extends level({ uncle: Node, coinLeft: Node, handLeft: Node, handRight: Node }) {
  openTouch() {
    const hands = [this.handLeft, this.handRight];
    const alarm = new Alarm();
    let fingers: Touch[] = [];

    /** Fingers that land together needn't lift together. */
    const judge = () => {
      const chosen = hands.filter(hand => fingers.some(finger => isOn(finger, hand.worldBox)));
      fingers = [];
      if (!chosen.length) return;
      if (chosen.length === hands.length) {
        for (const hand of hands) display(hand, 'hand2');
        this.coinLeft.active = true;
        display(this.uncle, 'caught');
        right(this.node);
        return;
      }
      wrong(this.node);
      for (const hand of hands) {
        if (chosen.includes(hand)) displayFor(1, hand, 'hand2');
        else display(hand, 'hand1');
      }
    };
    listen(this.node, {
      start: ({ touch }) => fingers.push(touch),
      release: () => alarm.pending || alarm.set(0.2, judge),
    });
  }
}
