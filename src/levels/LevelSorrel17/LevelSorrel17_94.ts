import { call, easeIn, moveTo, sequence } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import { display, drag, goTo, level, liesRight, Node, press, right, solved, tilt, wrong } from '../../level/words.ts';

/** A car without fuel still rolls downhill: the phone is the hill. */
export class LevelSorrel17_94 extends level({ car: Node, flag: Node, line: Node }) {
  openTouch() {
    const { car, flag } = this;
    press([car, this.line], wrong);
    const arrive = () => {
      display(car, 'arrived');
      right(flag);
    };
    tilt(
      reading => liesRight(reading, 0.4, 1),
      () => {
        solved();
        car.run(sequence(moveTo(1, flag.x - 100, car.y, easeIn), call(arrive)));
      },
    );
    // Or the finish comes to the car.
    const bring = () => {
      goTo(flag, { x: car.x + 100, y: flag.state.startPos!.y });
      arrive();
    };
    drag(flag, () => distance(flag, car) < 220, bring);
  }
}
