import { jumpTo } from '../../engine/actions.ts';
import { decoy, display, gripTogether, level, Node, press, right, wrong } from '../../level/words.ts';

/** Two have fallen into the water. Whom to save first? Both, with a finger for each. */
export class LevelIP1_13 extends level({
  pool: Node,
  girl1: Node,
  girl2: Node,
  boy: Node,
  shore1: Node,
  shore2: Node,
}) {
  openTouch() {
    const { pool, girl1, girl2, boy, shore1, shore2 } = this;
    decoy(pool);
    press(boy, wrong);
    const save = () => {
      display(girl1, 'girl1_safe');
      display(girl2, 'girl2_safe');
      display(boy, 'boy_glad');
      girl1.run(jumpTo(0.5, shore1.x, shore1.y, 80, 1));
      girl2.run(jumpTo(0.5, shore2.x, shore2.y, 80, 1));
      right(pool);
    };
    gripTogether([girl1, girl2], save, { letGo: wrong });
  }
}
