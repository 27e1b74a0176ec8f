import { call, easeIn, moveTo, sequence, turnTo } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import {
  display,
  drag,
  goTo,
  level,
  liesRight,
  listen,
  Node,
  press,
  right,
  solved,
  tilt,
  went,
  wrong,
} from '../../level/words.ts';

/** So many degrees make the car roll. */
const STEEP = 8;

/** A car without fuel still rolls downhill: the phone is the hill, or the road that somebody lifts. */
export class LevelSorrel17_94 extends level({ car: Node, flag: Node, line: Node }) {
  openTouch() {
    const { car, flag, line } = this;
    press([car, line], event => {
      line.rotation = 0;
      wrong(event);
    });
    const arrive = () => {
      display(car, 'arrived');
      right(flag);
    };
    const roll = () => {
      solved();
      line.run(turnTo(1, 0));
      car.run(sequence(moveTo(1, flag.x - 100, car.y, easeIn), call(arrive)));
    };
    tilt(reading => liesRight(reading, 0.4, 1), roll);
    // Or the road is one, for a finger that lifts it behind the car or presses it down before it.
    listen(line, {
      move: event => {
        const isBehind = event.touch.start.x < line.worldPoint().x;
        line.rotation = Math.max(0, went(event, isBehind ? 'up' : 'down') / 6);
        if (line.rotation > STEEP) roll();
      },
    });
    // Or the finish comes to the car.
    const bring = () => {
      goTo(flag, { x: car.x + 100, y: flag.state.startPos!.y });
      arrive();
    };
    drag(flag, () => distance(flag, car) < 220, bring);
  }
}
