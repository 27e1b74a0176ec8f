import { level, Node } from '../../level/words.ts';
import { into, MoveOneMatch } from './MoveOneMatch.ts';

/** 6+4=4 is meant to become 8-4=4, but 0+4=4 and 5+4=9 are just as true. */
export class LevelSorrel17_52 extends level(
  { rightMatch: Node, checkNode: Node, middleOfSix: Node, sideOfSix: Node, topOfNine: Node },
  MoveOneMatch,
) {
  openTouch() {
    this.moveOne(
      [this.rightMatch, into(this.checkNode)],
      [this.middleOfSix, into(this.checkNode)],
      [this.sideOfSix, into(this.topOfNine)],
    );
  }
}
