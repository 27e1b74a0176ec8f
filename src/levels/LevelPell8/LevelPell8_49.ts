import { call, moveBy, repeat, sequence, together, turnBy, turnTo } from '../../engine/actions.ts';
import { decoy, display, level, liesLeft, Node, right, tap, tilt, vibrate } from '../../level/words.ts';

/** First the cap has to go; then nobody lifts the bottle, for the whole world can be tipped. */
export class LevelPell8_49 extends level({ hamburg: Node, bottle: Node, cap: Node }) {
  openTouch() {
    const { hamburg, bottle, cap } = this;
    decoy(hamburg, bottle);
    const pour = () => {
      vibrate();
      display(bottle, 'bottle_4');
      bottle.moveTo(hamburg.x + 150, hamburg.y + 120);
      display(hamburg, 'relieved');
      right(hamburg, 1.5);
    };
    // Tipped too early, only the cap rattles.
    tilt(liesLeft, () => cap.run(repeat(sequence(turnTo(0.06, 14), turnTo(0.06, -14), turnTo(0.06, 0)), 6)));
    const opened = call(() => tilt(liesLeft, pour));
    tap(cap, () => {
      this.setAccelerometerEnabled(false);
      cap.run(sequence(together(moveBy(1, -1500, 1000), turnBy(1, 1800)), opened));
    });
  }
}
