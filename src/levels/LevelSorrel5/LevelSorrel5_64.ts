import { jumpBy, overshoot, scaleTo } from '../../engine/actions.ts';
import { drag, goHome, level, Node, onto, press, right } from '../../level/words.ts';

/** There are only noughts left. But a nought is wrong here, and whoever marks it puts a cross there. */
export class LevelSorrel5_64 extends level({ board: Node, free: Node, mark: Node, noughts: [Node] }) {
  openTouch() {
    const { free, mark, noughts } = this;
    const hop = () => {
      for (const nought of noughts) if (!nought.running()) nought.run(jumpBy(0.3, 0, 0, 26));
    };
    press(this.board, hop);
    const judge = () => {
      for (const nought of noughts) goHome(nought);
      mark.active = true;
      mark.scale = 0.3;
      mark.run(scaleTo(0.2, 1, 1, overshoot));
      right(noughts[1], 1.6);
    };
    drag(noughts, onto(free), judge, { tap: hop });
  }
}
