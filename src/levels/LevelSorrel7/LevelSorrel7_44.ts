import { moveBy, moveTo, sequence, wait } from '../../engine/actions.ts';
import type { Point } from '../../engine/geometry.ts';
import {
  anywhere,
  closerTo,
  display,
  drag,
  forAWhile,
  isHidden,
  level,
  Node,
  press,
  right,
  whollyInArea,
  wrong,
} from '../../level/words.ts';

/** Off the edge, from wherever the scooter stands. */
const AWAY = 640;

/** Where a rider is, seen from the middle of the scooter, and where he has the bag. */
const SEAT: Point = { x: -42, y: 108 };
const ON_HIS_KNEES: Point = { x: 50, y: -40 };

/** He has her bag. She has his scooter, and what hung on its handlebar goes along. */
export class LevelSorrel7_44 extends level({
  bag: Node,
  cloud: Node,
  girl: Node,
  light: Node,
  thief: Node,
  car: Node,
  bubble: Node,
  sun: Node,
}) {
  openTouch() {
    const { cloud, light, thief, car, sun, girl } = this;
    const shine = () => (light.active = !isHidden(sun, cloud));
    drag(cloud, anywhere, shine, { along: 'x', within: whollyInArea() });
    press([thief, this.bag], wrong);
    press(car, event => {
      wrong(event);
      this.flee();
    });
    // Sent at the thief, she touches the scooter as well.
    drag(girl, closerTo(car, thief), () => this.takeScooter());
  }

  /** He rides off with the bag; but where he has just been there is more to steal. */
  private flee() {
    const { thief, bag, car } = this;
    forAWhile(0.95, [thief, bag, car], () => {
      display(thief, 'thief2');
      bag.position = ON_HIS_KNEES;
      this.ride(thief, 1);
    });
  }

  private takeScooter() {
    const { thief, girl, bag, bubble } = this;
    display(girl, 'girl2');
    girl.add(bag);
    bag.position = ON_HIS_KNEES;
    this.ride(girl, -1);
    bubble.active = true;
    display(thief, 'robbed');
    thief.run(sequence(wait(0.5), moveTo(1.4, -60, thief.y)));
    right(this.node, 2);
  }

  private ride(rider: Node, way: 1 | -1) {
    const { car } = this;
    rider.moveTo(car.x + way * SEAT.x, car.y + SEAT.y);
    for (const each of [rider, car]) {
      each.scaleX = way;
      each.run(sequence(wait(0.3), moveBy(0.5, way * AWAY, 0)));
    }
  }
}
