import { fadeOut, moveBy, sequence, wait } from '../../engine/actions.ts';
import { between, display, hold, knock, level, loose, Node, nothing, press, right, wrong } from '../../level/words.ts';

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
    const { y } = car;
    const driveIn = () => {
      air.active = false;
      // On flat tyres it is drawn lower.
      car.y = y;
      display(car, 'car2');
      display(people, 'peopleGlad');
      right(car);
      car.run(sequence(wait(0.3), moveBy(0.7, 190, 0)));
    };
    const letOut = (taps: number) => {
      car.y = y - 3 * taps;
      if (!taps) return;
      air.stop();
      air.opacity = 255;
      air.run(fadeOut(1));
    };
    const tyres = [this.tyreCheckNode1, this.tyreCheckNode2];
    knock(tyres, 5, driveIn, { counted: letOut });
    // Others keep pressing.
    for (const tyre of tyres) hold(tyre, 1.2, driveIn, { tooSoon: nothing });
  }
}
