import { scaleTo } from '../../engine/actions.ts';
import { type Act, decoy, display, level, Node, overlap, progress, right, wield } from '../../level/words.ts';

/** The vines let nobody go. The only thing that they fear is fire. */
export class LevelPell8_126 extends level({
  tree_2: Node,
  role: Node,
  tree_1: Node,
  stones: Node,
  fire: Node,
  leaf: Node,
  fire_2: Node,
  collider: Node,
}) {
  openTouch() {
    const { role, fire, leaf, fire_2: flame } = this;
    decoy(role, fire, this.tree_1, this.tree_2);
    const look: Act = event => {
      if (!flame.active && overlap(leaf, fire)) {
        flame.active = true;
        progress(event);
      }
      if (!flame.active || !overlap(flame, this.collider)) return;
      for (const vine of [this.tree_1, this.tree_2]) {
        display(vine, 'vine_scared');
        vine.run(scaleTo(1, 0.3 * vine.scaleX, 1));
      }
      display(role, 'role_2');
      right(role, 2.5);
    };
    wield([...this.stones.children, leaf], look);
  }
}
