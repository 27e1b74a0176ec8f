import { decoy, level, Node, right, tap } from '../../level/words/sorrel.ts';

/** From above there is not much left of a man with a straw hat. */
export class LevelSorrel17_90 extends level({ pic2: Node, pic3: Node, pic4: Node, pic5: Node }) {
  openTouch() {
    decoy(this.pic2, this.pic3, this.pic5);
    tap(this.pic4, right);
  }
}
