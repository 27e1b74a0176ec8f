import { click, decoy, inTurn, level, Node, right, tap } from '../../level/words.ts';

/** Up is north only on maps; here a compass says otherwise. */
export class LevelOther1_7 extends level({ east: Node, west: Node, north: Node, south: Node }) {
  openTouch() {
    decoy(this.east, this.north, this.south);
    tap(this.west, inTurn(click, right));
  }
}
