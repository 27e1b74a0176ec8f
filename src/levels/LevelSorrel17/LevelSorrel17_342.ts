import { call, moveTo, sequence } from '../../engine/actions.ts';
import {
  between,
  display,
  level,
  Node,
  pull,
  right,
  settle,
  solved,
  startOver,
  tap,
  undisturbed,
  wrong,
} from '../../level/words.ts';

/** The liner can't steer, but an iceberg swims: it can be pushed under water. */
export class LevelSorrel17_342 extends level({ bt: Node, ice: Node, ship: Node, water: Node }) {
  openTouch() {
    const { ice, ship, water } = this;
    settle(ship);
    pull(ice, { along: 'y', within: between({ yMin: water.y, yMax: ice.y }) });

    const isUnder = () => ice.y <= water.y + 35;
    const sail = undisturbed((_, over) => {
      if (isUnder()) solved();
      const arrive = call(() => {
        if (isUnder()) {
          display(ship, 'safe');
          return right(ship);
        }
        wrong(ship);
        startOver([ship], 0.3, over);
      });
      ship.run(sequence(moveTo(1, 75, ship.y), arrive));
    });
    tap(this.bt, sail, { at: 'start' });
  }
}
