import { decoy, level, Node, right, tap } from '../../level/words/sorrel.ts';

/** What flies highest is the child: people have been on the moon. */
export class LevelSorrel17_30 extends level({
  airplane: Node,
  baby: Node,
  cloud: Node,
  eagle: Node,
  hotairballoon: Node,
  pig: Node,
}) {
  openTouch() {
    decoy(this.airplane, this.cloud, this.eagle, this.hotairballoon, this.pig);
    tap(this.baby, right);
  }
}
