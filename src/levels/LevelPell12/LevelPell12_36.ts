import { moveBy } from '../../engine/actions.ts';
import { decoy, level, Node, press, right, zoom } from '../../level/words.ts';

/** The raft is too small for both; two fingers make a bridge of it. */
export class LevelPell12_36 extends level({
  river: Node,
  ship: Node,
  text: Node,
  urine_1: Node,
  urine_2: Node,
  role_1: Node,
  role_2: Node,
}) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { river, ship, role_1, role_2 } = this;
    decoy(river);
    // Whoever pulls at the raft hears the same: it is too small.
    press([role_1, role_2, ship], () => this.squirt(true));
    const walkOver = () => {
      this.squirt(false);
      role_1.run(moveBy(1, 400, 0));
      role_2.run(moveBy(1, -400, 0));
      right(ship, 1.5);
    };
    for (const by of [ship, river]) zoom(ship, { by, least: 0.3, until: 0.95, zoomed: walkOver });
  }

  private squirt(on: boolean) {
    for (const each of [this.text, this.urine_1, this.urine_2]) each.active = on;
  }
}
