import { decoy, level, Node, right, tap } from '../../level/words/sorrel.ts';

/** The largest vegetable is the cabbage, once its leaves are spread. */
export class LevelSorrel17_38 extends level({ cabbage: Node, carrot: Node, eggplant: Node, pumkin: Node }) {
  openTouch() {
    decoy(this.carrot, this.eggplant, this.pumkin);
    tap(this.cabbage, right);
  }
}
