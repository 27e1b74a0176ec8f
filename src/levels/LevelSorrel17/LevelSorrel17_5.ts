import {
  drag,
  goTo,
  inSight,
  level,
  Node,
  nothing,
  outOf,
  overlap,
  right,
  tapDecoy,
  wrongTap,
} from '../../level/words.ts';

/** The space is taken, but nobody says that the other car has to stay. */
export class LevelSorrel17_5 extends level({ car1: Node, car2: Node, parkinglot: Node }) {
  openTouch() {
    const { car1, car2, parkinglot } = this;
    tapDecoy(parkinglot);
    drag(car2, outOf(parkinglot), nothing, { ...inSight, miss: nothing });
    drag(
      car1,
      () => overlap(car1, parkinglot) && !overlap(car2, parkinglot),
      event => {
        right(event);
        goTo(car1, parkinglot);
      },
      { miss: wrongTap },
    );
  }
}
