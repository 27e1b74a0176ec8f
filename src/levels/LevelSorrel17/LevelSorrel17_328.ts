import { anywhere, display, drag, inSight, level, Node, overlap, right } from '../../level/words.ts';

/** A hungry baby doesn't sleep: first the bottle, then the pram, whichever is carried to the other. */
export class LevelSorrel17_328 extends level({ baby: Node, car: Node, feed1: Node, feed2: Node }) {
  openTouch() {
    const { baby, car, feed1, feed2 } = this;
    const put = () => {
      if (feed1.active && overlap(baby, feed1)) {
        feed1.active = false;
        feed2.active = true;
        display(baby, 'fed');
      }
      if (feed2.active && overlap(baby, car)) {
        baby.active = false;
        display(car, 'car2');
        right(car);
      }
    };
    drag([feed1, baby, car], anywhere, put, inSight);
  }
}
