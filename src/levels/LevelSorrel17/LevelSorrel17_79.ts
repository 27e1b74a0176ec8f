import { level, Node } from '../../level/words.ts';
import { into, MoveOneMatch } from './MoveOneMatch.ts';

/** 8-5=0: what the eight gives to the five makes both a six, or both a nine. */
export class LevelSorrel17_79 extends level(
  { rightMatch1: Node, checkNode1: Node, rightMatch2: Node, checkNode2: Node },
  MoveOneMatch,
) {
  openTouch() {
    this.moveOne([this.rightMatch1, into(this.checkNode1)], [this.rightMatch2, into(this.checkNode2)]);
  }
}
