import { moveBy } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  goHome,
  level,
  Node,
  onto,
  press,
  right,
  tapDecoy,
  wrong,
} from '../../level/words.ts';

/** A sawn tree is a bridge. */
export class LevelSorrel17_104 extends level({
  grass: Node,
  rope: Node,
  saw: Node,
  shovel: Node,
  snail: Node,
  tree: Node,
  checkNode: Node,
}) {
  openTouch() {
    const { grass, rope, saw, shovel, snail, tree, checkNode } = this;
    tapDecoy(grass);
    // It can't be carried over, nor the tree be pushed down.
    press([snail, checkNode], wrong);
    dragDecoy(rope, shovel);
    drag(saw, onto(checkNode), () => {
      right(checkNode, 2.4);
      goHome(saw);
      display(tree, 'tree2');
      display(snail, 'snail2');
      snail.run(moveBy(1.6, 350, 30));
    });
  }
}
