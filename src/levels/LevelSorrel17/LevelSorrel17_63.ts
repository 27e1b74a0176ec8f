import { goTo, level, Node } from '../../level/words.ts';
import { HoldOut } from './HoldOut.ts';

/** There is no way past the pillars; but one can sit down on top of the lowest. */
export class LevelSorrel17_63 extends level({ safeTopNode: Node }, HoldOut) {
  protected lookAround() {
    const { bird, mainLayer, safeTopNode } = this;
    const wasFlying = this.isBirdCanDrop;
    this.rest(this.meets(safeTopNode));
    if (!wasFlying || this.isBirdCanDrop) return;
    // It has just set foot on the edge, and hops to the middle.
    goTo(mainLayer, { x: bird.x - safeTopNode.x, y: mainLayer.y }, 0.15);
    goTo(bird, { x: bird.x, y: safeTopNode.y + 0.35 * bird.height }, 0.15);
  }
}
