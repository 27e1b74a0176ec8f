import { samePoint } from '../../engine/geometry.ts';
import { display, level, Node, right, trade } from '../../level/words.ts';

/** Eight apples lean to one side: the outermost two belong to the other corners. */
export class LevelSorrel17_45 extends level({ appleArr: [Node], checkNodeArr: [Node], emptyCheckNodeArr: [Node] }) {
  openTouch() {
    const { appleArr, checkNodeArr, emptyCheckNodeArr } = this;
    const judge = () => {
      // A corner that has traded places with an apple is filled.
      const isEmpty = (place: Node) => checkNodeArr.some(({ state }) => samePoint(state.startPos!, place));
      if (!emptyCheckNodeArr.every(isEmpty)) return;
      for (const apple of appleArr) display(apple, 'glad');
      right(this.node);
    };
    trade(appleArr, judge, { free: checkNodeArr, back: 0.15 });
  }
}
