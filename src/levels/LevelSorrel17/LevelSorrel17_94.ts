import { call, easeIn, moveTo, sequence } from '../../engine/actions.ts';
import { display, level, liesRight, Node, press, right, solved, tilt, wrong } from '../../level/words.ts';

/** A car without fuel still rolls downhill: the phone is the hill. */
export class LevelSorrel17_94 extends level({ car: Node, flag: Node, line: Node }) {
  openTouch() {
    const { car, flag } = this;
    press([car, flag, this.line], wrong);
    const arrive = call(() => {
      display(car, 'arrived');
      right(flag);
    });
    tilt(
      reading => liesRight(reading, 0.4, 1),
      () => {
        solved();
        car.run(sequence(moveTo(1, flag.x - 100, car.y, easeIn), arrive));
      },
    );
  }
}
