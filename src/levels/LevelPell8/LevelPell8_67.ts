import { moveTo, together, turnBy } from '../../engine/actions.ts';
import { decoy, display, goHome, goTo, level, Node, once, overlap, right, tap, wield } from '../../level/words.ts';

/** The child's mouth stays shut, until something makes it gape: a cup, a board and a nail that can come out. */
export class LevelPell8_67 extends level({
  cup: Node,
  nail_1: Node,
  nail_2: Node,
  board: Node,
  bowl: Node,
  role: Node,
  effective: Node,
}) {
  openTouch() {
    const { cup, nail_1, nail_2, board, bowl, role, effective } = this;
    let isOpen = false;
    decoy(role, nail_1, cup);
    const feed = () => {
      if (!isOpen || !overlap(bowl, role.children[0])) return;
      display(bowl, 'empty');
      goHome(bowl, 0.3);
      display(role, 'full');
      right(bowl);
    };
    const fall = () => {
      this.node.adopt(cup);
      board.run(turnBy(0.2, 30));
      cup.run(together(moveTo(0.8, effective.x, effective.y), turnBy(0.8, 30)));
    };
    const crash = () => {
      effective.active = true;
      display(role, 'gaping');
      isOpen = true;
      // The soup may be waiting at the mouth already.
      feed();
    };
    tap(
      nail_2,
      once(() => {
        goTo(nail_2, effective, 0.4);
        board.run(turnBy(0.4, 60));
        this.after(0.4, fall);
        this.after(1.2, crash);
      }),
    );
    wield(bowl, feed);
  }
}
