import { call, easeIn, moveTo, sequence } from '../../engine/actions.ts';
import {
  click,
  decoy,
  display,
  drag,
  goHome,
  goTo,
  inSight,
  level,
  Node,
  nothing,
  overlap,
  right,
  settle,
  solved,
  startOver,
  tap,
  undisturbed,
  wrong,
} from '../../level/words.ts';

/** So far down the sign stands wholly below a driver's face. */
const FRONT = -288;

/** He stops wherever a sign says so. So it has to go before he comes. */
export class LevelSorrel17_67 extends level({ car: Node, checkNode: Node, flag: Node, mark: Node }) {
  openTouch() {
    const { car, flag, mark } = this;
    settle(car);
    decoy(flag);
    // Down on the sand it stands in front of him.
    const stand = () => (mark.depth = mark.y < car.y ? 1 : 0);
    // There it makes room for his face.
    const makeRoom = () => mark.depth === 1 && mark.y > FRONT && goTo(mark, { x: mark.x, y: FRONT }, 0.15);
    drag(mark, () => !this.isInTheWay(), makeRoom, { ...inSight, start: click, miss: nothing, moved: stand });
    const drive = undisturbed((_, over) => {
      if (!this.isInTheWay()) solved();
      const arrive = call(() => this.arrive(over));
      car.run(sequence(moveTo(1, 0, car.y, easeIn), arrive));
    });
    tap(car, drive, { at: 'release' });
  }

  private isInTheWay = () => overlap(this.mark.children[0], this.checkNode);

  private arrive(over: () => void) {
    const { car, flag, mark } = this;
    if (!this.isInTheWay()) {
      solved();
      display(car, 'proud');
      car.run(moveTo(1, flag.x - 20, car.y));
      this.after(1, () => right(car, 0.6));
      return;
    }
    goHome(mark);
    wrong(car);
    startOver([car], 0.6, over);
  }
}
