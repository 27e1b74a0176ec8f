import { display, drag, inSight, isSeen, level, Node, overlap, right, vanish } from '../../level/words.ts';

/** Each of them has two like it. The odd one is parked behind another. */
export class LevelPell5_154 extends level({ car: Node, car_4: Node }) {
  openTouch() {
    const { car_4 } = this;
    const cars = this.car.children.flatMap(group => group.children);
    const cover = cars.find(car => overlap(car, car_4));
    drag(
      cars,
      car => car === cover && isSeen(car_4, car),
      event => {
        // It drives off, for all places are taken.
        vanish(event.target);
        display(car_4, 'beeping');
        right(event);
      },
      inSight,
    );
  }
}
