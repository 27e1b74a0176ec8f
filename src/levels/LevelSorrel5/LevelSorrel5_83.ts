import { call, moveBy, sequence, wobble } from '../../engine/actions.ts';
import {
  type Act,
  Alarm,
  display,
  halfRight,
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
  openTouch() {
    const { frame1, frame2, man1, man2, hand, circle, squeak, tail } = this;
    press(this.btArr, wrong);
    const counted = (taps: number) => {
      if (taps > 0) squeak.active = !hand.active;
    };
    const photos = [
      { frame: frame1, man: man1, alarm: new Alarm() },
      { frame: frame2, man: man2, alarm: new Alarm() },
    ];
    // Who knocks on both in turn has made one mistake, not two, and none when the paw comes up meanwhile.
    const pause: Act = event => hand.active || photos.some(({ alarm }) => alarm.pending) || wrong(event);
    for (const { frame, man, alarm } of photos)
      knock([frame, man], 5, () => this.reachOut(frame), { counted, alarm, pause });
    press(tail, () => this.reachOut(frame1));
    press(hand, event => {
      circle.active = true;
      right(event);
    });
  }

  private reachOut(frame: Node) {
    const { frame1, frame2, man1, man2, hand, squeak, tail } = this;
    vibrate();
    squeak.active = false;
    frame.add(hand, -1);
    hand.active = true;
    // Who knocks on has not seen it yet, and a finger that lands between the paw and his hair means the paw.
    for (const each of [frame1, frame2, man1, man2, tail]) unlisten(each);
    // It waves to whoever taps the place where the other photo lacks it.
    const wave: Act = event => {
      if (!hand.running()) hand.run(wobble(0.6, 10, 2));
      halfRight(event);
    };
    const seen = call(() => {
      display(hand, 'hand2');
      press([frame1, frame2, tail], wave);
    });
    hand.run(sequence(moveBy(0.8, 0, 110), seen));
  }
}
