import { scaleTo } from '../../engine/actions.ts';
import { decoy, display, drag, dragDecoy, goTo, level, Node, onto, right } from '../../level/words.ts';

/** There is a new car, in the middle of the prompt. */
export class LevelSorrel13_10 extends level({
  smallCar: Node,
  redBox: Node,
  box1: Node,
  box2: Node,
  box3: Node,
  car3: Node,
  paint1: Node,
  paint2: Node,
  boy: Node,
}) {
  openTouch() {
    const { smallCar, redBox, car3, boy } = this;
    dragDecoy(this.paint1, this.paint2);
    decoy(boy, this.box1, this.box2, this.box3);
    // Whoever hands it to him has brought him a new car, too.
    drag(smallCar, onto(redBox, boy), () => {
      goTo(smallCar, car3);
      smallCar.run(scaleTo(0.2, 1));
      car3.active = false;
      display(boy, 'glad');
      right(redBox);
    });
  }
}
