import { samePoint } from '../../engine/geometry.ts';
import { display, level, Node, right } from '../../level/words.ts';
import { trade } from './trade.ts';

/** Eight apples lean to one side: the outermost two belong to the other corners. */
export class LevelSorrel17_45 extends level({ appleArr: [Node], checkNodeArr: [Node], emptyCheckNodeArr: [Node] }) {
  openTouch() {
    const { appleArr, checkNodeArr, emptyCheckNodeArr } = this;
    trade(appleArr, checkNodeArr, 0.15, () => {
      // A corner that has traded places with an apple is filled.
      const isEmpty = (place: Node) => checkNodeArr.some(({ state }) => samePoint(state.startPos!, place));
      if (!emptyCheckNodeArr.every(isEmpty)) return;
      for (const apple of appleArr) display(apple, 'glad');
      right(this.node);
    });
  }
}
