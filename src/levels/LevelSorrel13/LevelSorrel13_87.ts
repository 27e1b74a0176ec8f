import { drag, goTo, level, Node, onto, right, tapDecoy } from '../../level/words.ts';

/** None of the matches is the longest, until the short one lengthens another. */
export class LevelSorrel13_87 extends level({ shortMatch: Node, checkNodeArr: [Node], longMatchArr: [Node] }) {
  openTouch() {
    const { shortMatch } = this;
    tapDecoy(...this.longMatchArr);
    drag(shortMatch, onto(...this.checkNodeArr), (_, end) => {
      right(shortMatch);
      goTo(shortMatch, end);
    });
  }
}
