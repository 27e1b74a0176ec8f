import { moveTo, together, turnTo } from '../../engine/actions.ts';
import {
  animate,
  decoy,
  display,
  drag,
  goHome,
  goTo,
  knock,
  lens,
  level,
  Node,
  onto,
  right,
} from '../../level/words.ts';

/** The brick that cracks the nut props up the table. He also has a lens in his pocket, and somebody under the cloth. */
export class LevelSorrel5_287 extends level({
  man: Node,
  hand: Node,
  table: Node,
  mask: Node,
  walnut: Node,
  brick: Node,
  magnifierCheckNode: Node,
}) {
  openTouch() {
    const { man, hand, table, walnut, brick, magnifierCheckNode: magnifier, mask } = this;
    decoy(table);
    knock(man, 5, () => this.lendLens());
    const crack = () => {
      goHome(walnut, 0);
      animate(hand, ['hand2', 'hand3'], 0.3);
      display(walnut, 'cracked');
      display(man, 'glad');
      // The lens would hang before the brick in his hand.
      for (const gone of [brick, magnifier, mask]) gone.active = false;
      // The short leg comes down, and all that stands on the table goes along.
      table.run(together(moveTo(0.3, 1, -257), turnTo(0.3, 6)));
      walnut.run(together(moveTo(0.3, 138, -154), turnTo(0.3, 6)));
      right(man);
    };
    drag(brick, onto(man, hand, walnut), crack);
    drag(walnut, onto(brick), crack);
  }

  private lendLens() {
    const { magnifierCheckNode: magnifier, mask } = this;
    magnifier.active = true;
    goTo(magnifier, { x: magnifier.x + 150, y: magnifier.y }, 0.3);
    this.after(0.3, () => lens(magnifier, mask));
  }
}
