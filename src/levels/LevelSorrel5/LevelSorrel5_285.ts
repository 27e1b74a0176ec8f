import { drag, encloses, level, lookThrough, Node, press, right, whollyInArea, wrong } from '../../level/words.ts';

/** Three travellers with the same case, and the lens looks into them. Whoever lets go of it there has found out. */
export class LevelSorrel5_285 extends level({
  girlArr: [Node],
  maskArr: [Node],
  magnifierCheckNode: Node,
  point: Node,
  rightCheckNode: Node,
}) {
  openTouch() {
    const { girlArr, magnifierCheckNode, point, rightCheckNode } = this;
    press(girlArr, wrong);
    const isSeen = () => encloses(point.worldBox, rightCheckNode.worldBox);
    const moved = () => lookThrough(point, this.maskArr);
    drag(magnifierCheckNode, isSeen, () => right(girlArr[1]), {
      moved,
      back: 'never',
      within: whollyInArea(),
    });
  }
}
