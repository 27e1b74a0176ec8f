import { easeOut, moveTo, sequence, wait } from '../../engine/actions.ts';
import {
  display,
  drag,
  goTo,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  solved,
  tapDecoy,
  wield,
  wrong,
} from '../../level/words.ts';

/** Nobody can call a shy reindeer; fresh grass can. */
export class LevelSorrel17_64 extends level({
  checkNode: Node,
  giftbox: Node,
  grass: Node,
  meat: Node,
  reindeer: Node,
  sled: Node,
  stone: Node,
  tree: Node,
}) {
  openTouch() {
    const { checkNode, grass, reindeer, tree } = this;
    tapDecoy(this.giftbox, this.stone);
    press([reindeer, tree], wrong);
    wield([this.meat, this.sled], nothing, { miss: nothing });
    drag(
      grass,
      onto(checkNode, tree),
      () => {
        solved();
        goTo(grass, checkNode, 0.1);
        display(reindeer, 'eating');
        // Out from behind the tree, and bent over its supper
        reindeer.depth = 1;
        grass.depth = 2;
        reindeer.run(sequence(wait(0.4), moveTo(0.4, checkNode.x - 50, checkNode.y + 80, easeOut)));
        this.after(0.4, () => right(checkNode, 1.2));
      },
      { miss: nothing },
    );
  }
}
