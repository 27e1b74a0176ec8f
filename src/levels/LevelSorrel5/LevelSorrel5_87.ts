import { turnTo } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  goTo,
  level,
  Node,
  onto,
  press,
  right,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** The panda outweighs whatever one could add. In the middle of the board nobody weighs anything. */
export class LevelSorrel5_87 extends level({ plank_1: Node, plank_2: Node, role: Node, collider: Node }) {
  openTouch() {
    const { plank_2, role, collider } = this;
    const [panda, rabbit, ...others] = role.children;
    press([this.plank_1, plank_2], wrong);
    const placed = new Set<Node>();
    const sit = ({ current: sitter }: TouchEvent) => {
      goTo(sitter, collider, 0.1);
      if (placed.add(sitter).size < 2) return;
      plank_2.run(turnTo(0.5, 0));
      display(panda, 'happy1');
      display(rabbit, 'happy2');
      right(collider, 1.5);
    };
    const miss = (event: TouchEvent) => {
      placed.delete(event.current);
      wrong(event);
    };
    drag([panda, rabbit], onto(collider), sit, { tap: undefined, miss, forEver: false });
    dragDecoy(...others);
  }
}
