import { call, moveBy, sequence } from '../../engine/actions.ts';
import {
  type Act,
  Alarm,
  display,
  knock,
  level,
  Node,
  press,
  right,
  unlisten,
  vibrate,
  wrong,
} from '../../level/words.ts';

/** The photos are alike, until somebody knocks on one of them, or touches the tail of the mouse that sleeps behind it. */
export class LevelSorrel5_83 extends level({
  frame1: Node,
  frame2: Node,
  man1: Node,
  man2: Node,
  hand: Node,
  circle: Node,
  squeak: Node,
  tail: Node,
  btArr: [Node],
}) {
  private isRisen = false;

  openTouch() {
    const { frame1, frame2, man1, man2, hand, circle, squeak, tail } = this;
    press(this.btArr, wrong);
    // Who knocks on while the paw comes up has not seen it yet.
    const miss: Act = event => (hand.active && !this.isRisen) || wrong(event);
    const counted = (taps: number) => {
      if (taps > 0) squeak.active = !hand.active;
    };
    const photos = [
      { frame: frame1, man: man1, alarm: new Alarm() },
      { frame: frame2, man: man2, alarm: new Alarm() },
    ];
    // Who knocks on both in turn has made one mistake, not two.
    const pause: Act = event => photos.some(({ alarm }) => alarm.pending) || miss(event);
    for (const { frame, man, alarm } of photos) {
      const appear: Act = event => (hand.active ? miss(event) : this.reachOut(frame));
      knock([frame, man], 5, appear, { counted, alarm, pause, spent: miss });
    }
    press(tail, event => (hand.active ? miss(event) : this.reachOut(frame1)));
    press(hand, event => {
      circle.active = true;
      right(event);
    });
  }

  private reachOut(frame: Node) {
    const { man1, man2, hand, squeak } = this;
    vibrate();
    squeak.active = false;
    frame.add(hand, -1);
    hand.active = true;
    const wave = () => {
      display(hand, 'hand2');
      // A finger that lands between the paw and his hair means the paw.
      for (const man of [man1, man2]) unlisten(man);
      this.isRisen = true;
    };
    hand.run(sequence(moveBy(0.8, 0, 110), call(wave)));
  }
}
