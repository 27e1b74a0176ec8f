import { call, easeIn, moveBy, moveTo, sequence } from '../../engine/actions.ts';
import {
  display,
  level,
  Node,
  nothing,
  right,
  settle,
  startOver,
  tap,
  undisturbed,
  wipe,
  wrong,
} from '../../level/words.ts';

/** The ship only knows one way: first somebody has to rub the iceberg away. */
export class LevelSorrel17_12 extends level({ bt: Node, ice: Node, ship: Node }) {
  private isOut = false;

  openTouch() {
    const { bt, ice, ship } = this;
    settle(ship);
    wipe(ice, () => (this.isOut = true), { tap: nothing });
    const sail = undisturbed((_, over) =>
      ship.run(
        sequence(
          moveTo(1, 75, ship.y, easeIn),
          call(() => this.arrive(over)),
        ),
      ),
    );
    tap(bt, sail, { at: 'start' });
  }

  private arrive(over: () => void) {
    const { ice, ship } = this;
    if (this.isOut) {
      right(ship);
      display(ship, 'glad');
      ship.run(moveBy(1, 30, 0));
      return;
    }
    wrong(ship);
    display(ship, 'bumped');
    startOver([ship], 0.3, () => {
      ice.opacity = 255;
      display(ship, 'ship');
      over();
    });
  }
}
