import { scaleTo } from '../../engine/actions.ts';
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
    // Wherever it is laid on a long one, it slides to that one's end.
    const endBelow = () => checkNodeArr[longMatchArr.findIndex(match => boxesMeet(match, shortMatch))];
    drag(
      shortMatch,
      match => onto(...checkNodeArr)(match) || endBelow(),
      (_, end) => join(end),
    );
    // A long one that is brought near it takes it along.
    const fetch = ({ current: match }: TouchEvent) => {
      goHome(match, 0.2);
      join(checkNodeArr[longMatchArr.indexOf(match)]);
    };
    // Two long ones end to end only fit on the table from farther away.
    const lengthen = (event: TouchEvent, other: Node) => {
      const { current: match } = event;
      const [first, last] = match.x < other.x ? [match, other] : [other, match];
      const { y } = other;
      first.run(scaleTo(0.2, 0.69));
      last.run(scaleTo(0.2, -0.69, 0.69));
      goTo(first, { x: -138, y });
      goTo(last, { x: 138, y });
      right(event);
    };
    const atItsEnd = (match: Node) =>
      longMatchArr.find(({ x, y }) => Math.abs(x - match.x) > 200 && Math.abs(y - match.y) < 50);
    drag(
      longMatchArr,
      match => (boxesMeet(match, shortMatch) ? shortMatch : atItsEnd(match)),
      (event, found) => (found === shortMatch ? fetch(event) : lengthen(event, found)),
      { miss: nothing },
    );
  }
}
