import { fadeIn, moveBy, scaleTo, together } from '../../engine/actions.ts';
import {
  click,
  decoy,
  display,
  drag,
  dragDecoy,
  inTurn,
  knock,
  level,
  Node,
  onto,
  right,
  swipe,
  vanish,
} from '../../level/words.ts';

/** A wish needs a shooting star, and this one hangs still until somebody sends it off. */
export class LevelSorrel5_179 extends level({
  bg2: Node,
  door: Node,
  doorNode: Node,
  head: Node,
  girl: Node,
  key: Node,
  starCheckNode: Node,
}) {
  openTouch() {
    const { bg2, door, head, girl, starCheckNode } = this;
    decoy(door);
    const comeTrue = inTurn(click, () => {
      starCheckNode.run(moveBy(0.6, 700, -220));
      bg2.run(fadeIn(0.6));
      vanish(head);
      display(girl, 'glad');
      right(this.node, 1.8);
    });
    // Stars fall, too.
    swipe(starCheckNode, ['right', 'down'], comeTrue, { distance: 100 });
    dragDecoy(head);
    knock(girl, 5, () => this.dropKey());
  }

  /** It opens the house, but there nobody is in. */
  private dropKey() {
    const { key, door, girl } = this;
    key.run(together(moveBy(0.2, 0, -140), scaleTo(0.2, 1)));
    this.after(0.2, () =>
      drag(key, onto(this.doorNode), () => {
        vanish(key);
        display(door, 'door2');
        display(girl, 'girl2');
      }),
    );
  }
}
