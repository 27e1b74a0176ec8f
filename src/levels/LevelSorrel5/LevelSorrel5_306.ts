import { decoy, display, level, Node, once, right, swipe, type Way, wrong } from '../../level/words.ts';

/** Both jackets bulge. The tracks in the snow tell which one to unzip. */
export class LevelSorrel5_306 extends level({
  girl1: Node,
  girl2: Node,
  chest1: Node,
  chest2: Node,
  chestCheckNode1: Node,
  chestCheckNode2: Node,
}) {
  openTouch() {
    const { girl1, girl2, chest1, chest2, chestCheckNode1, chestCheckNode2 } = this;
    decoy(girl1, girl2);
    const findCat = () => {
      chest1.active = true;
      display(girl1, 'girl1Glad');
      right(chestCheckNode1);
    };
    const findLunch = () => {
      chest2.active = true;
      wrong(chestCheckNode2);
    };
    // A jacket can also be pulled open to the side, and lifted.
    const open: Way[] = ['down', 'left', 'right', 'up'];
    swipe(chestCheckNode1, open, findCat);
    swipe(chestCheckNode2, open, once(findLunch));
  }
}
