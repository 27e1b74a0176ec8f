import { call, easeIn, moveTo, sequence } from '../../engine/actions.ts';
import { decoy, display, level, liesRight, Node, right, tilt } from '../../level/words.ts';

/** A car without fuel still rolls downhill: the phone is the hill. */
export class LevelSorrel17_94 extends level({ car: Node, flag: Node, line: Node }) {
  openTouch() {
    const { car, flag } = this;
    decoy(car, flag, this.line);
    const arrive = call(() => {
      display(car, 'arrived');
      right(flag);
    });
    tilt(
      reading => liesRight(reading, 0.4, 1),
      () => car.run(sequence(moveTo(1, flag.x - 100, car.y, easeIn), arrive)),
    );
  }
}
