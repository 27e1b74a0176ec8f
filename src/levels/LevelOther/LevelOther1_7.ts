import { click, inTurn, level, Node, right, tap, wrong } from '../../level/words.ts';

/** Up is north only on maps; here a compass says otherwise. */
export class LevelOther1_7 extends level({ east: Node, west: Node, north: Node, south: Node }) {
  openTouch() {
    tap([this.east, this.north, this.south], wrong, { forEver: false });
    tap(this.west, inTurn(click, right));
  }
}
