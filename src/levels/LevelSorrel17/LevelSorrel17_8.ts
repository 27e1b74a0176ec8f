import { moveBy, sequence } from '../../engine/actions.ts';
import { display, drag, level, Node, overlap, right, tapDecoy, wrongTap } from '../../level/words.ts';

/** The car has lost a wheel, but on the bridge hangs something just as round. */
export class LevelSorrel17_8 extends level({ bridge: Node, buoyArr: [Node], car: Node }) {
  openTouch() {
    const { bridge, buoyArr, car } = this;
    let hasWheel = false;
    tapDecoy(car, bridge);
    for (const buoy of buoyArr) {
      const mount = () => {
        hasWheel = true;
        buoy.state.isNotMove = true;
        car.add(buoy);
        buoy.moveTo(-116, 0);
        car.rotation = 0;
        display(car, 'rolling');
        right(car);
        car.run(sequence(moveBy(0.1, 0, 14), moveBy(0.9, 150, 0)));
      };
      drag(buoy, () => !hasWheel && overlap(buoy, car), mount, { miss: wrongTap });
    }
  }
}
