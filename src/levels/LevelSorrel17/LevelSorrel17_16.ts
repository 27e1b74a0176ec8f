import { Label } from '../../engine/label.ts';
import { display, level, Node, press, right, tapDecoy } from '../../level/words.ts';

/** Neither of the two on the stage: the player, whom the prompt addresses. */
export class LevelSorrel17_16 extends level({
  role1: Node,
  role2: Node,
  board: Node,
  targetTitle: Label,
  audience: Node,
}) {
  openTouch() {
    const { role1, role2, board, targetTitle, audience } = this;
    tapDecoy(role1, role2);
    // Who looks on from below the stage is the player, too.
    press([targetTitle.node, audience], event => {
      right(event);
      targetTitle.node.color = '#e5432f';
      display(board, 'winner');
      display(role1, 'cheering1');
      display(role2, 'cheering2');
    });
  }
}
