import { level, Node } from '../../level/words.ts';
import { HoldOut } from './HoldOut.ts';

/** No way leads through the thorns; but as long as the bird is at the feeder, they stay where they are. */
export class LevelSorrel17_60 extends level({ tube_safe: Node, topNode: Node }, HoldOut) {
  lift = 45;
  fall = 90;

  protected lookAround() {
    const { bird, tube_safe, topNode } = this;
    const isFeeding = this.meets(tube_safe);
    this.isTubeCanMove = !isFeeding;
    if (!isFeeding) return;
    const below = tube_safe.y - tube_safe.height / 2 - 0.4 * bird.height;
    this.maxBirdY = this.meets(topNode) ? below : this.ceiling;
  }
}
