import { moveTo } from '../../engine/actions.ts';
import { level, Node } from '../../level/words.ts';
import { Checkpoint } from './Checkpoint.ts';

/** A dog at the stall, and no hot dog: it wasn't the dog. */
export class LevelSorrel5_442 extends level({ frame1: Node, girl1: Node, man2: Node }, Checkpoint) {
  protected get culprit() {
    return this.man2;
  }

  /** One of them stands beyond the edge. */
  protected scan(suspect: Node) {
    super.scan(suspect);
    this.mainLayer.run(moveTo(0.1, suspect === this.girl1 ? -this.frame1.x : 0, 0));
  }
}
