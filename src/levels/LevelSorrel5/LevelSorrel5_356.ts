import { fadeOut, moveBy, sequence, wait } from '../../engine/actions.ts';
import { between, display, knock, level, loose, Node, press, right, wrong } from '../../level/words.ts';

/** The van is a finger's breadth too high, and its tyres are full of air. */
export class LevelSorrel5_356 extends level({
  home: Node,
  car: Node,
  air: Node,
  tyreCheckNode1: Node,
  tyreCheckNode2: Node,
  fence: Node,
  people: Node,
}) {
  openTouch() {
    const { home, car, air, people } = this;
    press([car, people, this.fence], wrong);
    loose(home, { fingers: 2, within: between({ yMin: home.y }) });
    const driveIn = () => {
      air.active = false;
      display(car, 'car2');
      display(people, 'peopleGlad');
      right(car);
      car.run(sequence(wait(0.3), moveBy(0.7, 190, 0)));
    };
    const hiss = () => {
      air.stop();
      air.opacity = 255;
      air.run(fadeOut(1));
    };
    knock([this.tyreCheckNode1, this.tyreCheckNode2], 5, driveIn, { counted: hiss });
  }
}
