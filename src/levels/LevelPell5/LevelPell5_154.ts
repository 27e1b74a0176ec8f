import {
  display,
  drag,
  goTo,
  inSight,
  isSeen,
  level,
  Node,
  nothing,
  overlap,
  right,
  type TouchEvent,
  vanish,
} from '../../level/words.ts';

/** Each of them has two like it. The odd one is parked behind another. */
export class LevelPell5_154 extends level({ car: Node, car_4: Node }) {
  openTouch() {
    const { car_4 } = this;
    const cars = this.car.children.flatMap(group => group.children);
    const cover = cars.find(car => overlap(car, car_4))!;
    const reveal = (event: TouchEvent) => {
      // It drives off, for all places are taken; also when the odd one was pulled out by its key.
      vanish(cover);
      goTo(car_4, { x: 186, y: -62 });
      display(car_4, 'beeping');
      right(event);
    };
    const isOut = () => isSeen(car_4, cover);
    drag(cars, car => car === cover && isOut(), reveal, inSight);
    // Its key is in plain sight: to touch it is not wrong, but tells nothing yet about the car.
    drag(car_4, isOut, reveal, { ...inSight, tap: nothing, miss: nothing });
  }
}
