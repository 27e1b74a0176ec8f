import { scaleTo } from '../../engine/actions.ts';
import { display, drag, exactly, level, Node, nothing, overlap, right, stayAt } from '../../level/words.ts';

/** 101-102=1 becomes true when the last 2 is small and stands high: 101-10²=1. */
export class LevelSorrel17_78 extends level({
  equal: Node,
  numArr: [Node],
  targetNum: Node,
  checkNode: Node,
  pupils: Node,
}) {
  openTouch() {
    const { targetNum, checkNode } = this;
    const [middle] = targetNum.children;
    for (const digit of this.numArr)
      drag(
        digit,
        // In the line, just below that place, it is no exponent.
        exactly(() => digit === targetNum && overlap(middle, checkNode)),
        () => {
          stayAt(digit, { x: 98, y: 172 });
          digit.run(scaleTo(0.2, 0.5));
          display(this.pupils, 'cheering');
          right({ x: 0, y: this.equal.y });
        },
        { miss: nothing },
      );
  }
}
