import {
  boxesMeet,
  drag,
  goHome,
  goTo,
  level,
  Node,
  nothing,
  onto,
  right,
  scaled,
  type TouchEvent,
} from '../../level/words.ts';

/** None of the matches is the longest, until the short one lengthens another. */
export class LevelSorrel13_87 extends level({ shortMatch: Node, checkNodeArr: [Node], longMatchArr: [Node] }) {
  openTouch() {
    const { shortMatch, checkNodeArr, longMatchArr } = this;
    const join = (end: Node) => {
      right(shortMatch);
      goTo(shortMatch, end);
    };
    drag(shortMatch, onto(...checkNodeArr), (_, end) => join(end));
    // A long one that is brought near it takes it along.
    const fetch = ({ current: match }: TouchEvent) => {
      goHome(match, 0.2);
      join(checkNodeArr[longMatchArr.indexOf(match)]);
    };
    // End to end is near enough; on the matchbox it is only to be struck.
    const ends = scaled(shortMatch.worldBox, 2, 0.5);
    drag(longMatchArr, match => boxesMeet(match, ends), fetch, { miss: nothing });
  }
}
