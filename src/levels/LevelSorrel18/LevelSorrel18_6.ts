import { drag, goTo, level, Node, nothing, overlap, right, wield, wrong } from '../../level/words.ts';

/** So far from the middle the red car leaves room beside it. */
const ASIDE = 10;
/** From the middle of the space to where each of two cars stands in it. */
const BESIDE = 57;

/** The red car stands in the middle of a space for two. */
export class LevelSorrel18_6 extends level({
  bg: Node,
  car1: Node,
  car2: Node,
  car3: Node,
  car4: Node,
  car5: Node,
  checkNode: Node,
}) {
  openTouch() {
    const { bg, car1, car2, car3, car4: red, car5: blue, checkNode: space } = this;
    const middle = red.position;
    /** On which side the red car stands: -1 is left, 1 is right, 0 is the middle. */
    let side = 0;
    const park = (car: Node, where: number) => goTo(car, { x: where * BESIDE, y: middle.y });

    drag(
      red,
      () => Math.abs(red.x - middle.x) >= ASIDE && overlap(red, space),
      () => {
        side = Math.sign(red.x - middle.x);
        park(red, side);
      },
      {
        miss: event => {
          side = 0;
          wrong(event);
        },
      },
    );
    drag(
      blue,
      () => side !== 0 && overlap(blue, space),
      () => {
        park(blue, -side);
        right(bg);
      },
    );
    wield([car1, car2, car3], nothing, { miss: wrong });
  }
}
