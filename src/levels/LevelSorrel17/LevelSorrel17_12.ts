import { call, easeIn, moveBy, moveTo, sequence } from '../../engine/actions.ts';
import { display, forAWhile, level, Node, nothing, right, solved, tap, wipe, wrong } from '../../level/words.ts';

/** The ship only knows one way: first somebody has to rub the iceberg away. */
export class LevelSorrel17_12 extends level({ bt: Node, ice: Node, ship: Node }) {
  private isOut = false;

  openTouch() {
    const { bt, ice, ship } = this;
    wipe(ice, () => (this.isOut = true), { tap: nothing });
    const land = () => {
      right(ship);
      display(ship, 'glad');
      ship.run(moveBy(1, 30, 0));
    };
    const bump = () => {
      wrong(ship);
      display(ship, 'bumped');
      ice.opacity = 255;
    };
    // Another finger may still be rubbing on the way.
    const arrive = () => (this.isOut ? land() : bump());
    const sail = () => ship.run(sequence(moveTo(1, 75, ship.y, easeIn), call(arrive)));
    const setOut = () => {
      if (!this.isOut) return forAWhile(1.3, [ship], sail);
      solved();
      sail();
    };
    tap(bt, setOut, { at: 'start' });
  }
}
