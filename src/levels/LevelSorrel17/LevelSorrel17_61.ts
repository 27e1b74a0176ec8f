import { level, Node } from '../../level/words.ts';
import { HoldOut } from './HoldOut.ts';

/** A wall of alarm clocks comes for the bird; but it stops for whoever has gone to bed. */
export class LevelSorrel17_61 extends level({ quilt: Node }, HoldOut) {
  protected lookAround() {
    this.rest(this.meets(this.quilt));
  }
}
