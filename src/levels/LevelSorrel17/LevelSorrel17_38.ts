import { overshoot, scaleTo } from '../../engine/actions.ts';
import { type Act, decoy, display, level, Node, right, spread, tap } from '../../level/words.ts';

/** The largest vegetable is the cabbage, once its leaves are spread. */
export class LevelSorrel17_38 extends level({ cabbage: Node, carrot: Node, eggplant: Node, pumkin: Node }) {
  openTouch() {
    decoy(this.carrot, this.eggplant, this.pumkin);
    const grow: Act = event => {
      right(event);
      display(this.cabbage, 'spread');
      this.cabbage.run(scaleTo(0.5, 2.6, 2.6, overshoot));
    };
    tap(this.cabbage, grow);
    spread(this.cabbage, grow, { distance: 120 });
  }
}
