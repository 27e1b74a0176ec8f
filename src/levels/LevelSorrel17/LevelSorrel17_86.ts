import { level, Node, outOf } from '../../level/words.ts';
import { into, MoveOneMatch } from './MoveOneMatch.ts';

/** 3+3=0 is true without the upright of the plus; who rather mends the zero gets 3+3=6. */
export class LevelSorrel17_86 extends level(
  { rightMatch: Node, checkNode: Node, sideOfZero: Node, middleOfSix: Node },
  MoveOneMatch,
) {
  openTouch() {
    this.moveOne([this.rightMatch, outOf(this.checkNode)], [this.sideOfZero, into(this.middleOfSix)]);
  }
}
