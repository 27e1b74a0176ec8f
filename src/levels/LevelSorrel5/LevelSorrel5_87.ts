import { turnTo } from '../../engine/actions.ts';
import {
  between,
  display,
  drag,
  dragDecoy,
  goTo,
  level,
  Node,
  onto,
  press,
  restingPlace,
  right,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** So many degrees the board leans. */
const SLOPE = 12;
/** The panda weighs as much as so many rabbits. */
const HEAVIER = 3;
/** So far the rabbit could move without tipping the board. */
const NEARLY = 100;

/** The panda outweighs whatever one could add. But the nearer to the support he sits, the less that helps him. */
export class LevelSorrel5_87 extends level({ plank_1: Node, plank_2: Node, role: Node, collider: Node }) {
  openTouch() {
    const { plank_1: support, plank_2: board, role, collider } = this;
    const [panda, rabbit, ...others] = role.children;
    press(board, wrong);
    /** How much more weight is on the right. */
    const load = () => HEAVIER * (restingPlace(panda).x - support.x) + restingPlace(rabbit).x - support.x;
    const isLevel = () => Math.abs(load()) < NEARLY;
    const lean = (slope: number) => {
      board.stop();
      board.run(turnTo(0.5, slope));
      for (const sitter of [panda, rabbit]) {
        const { x } = restingPlace(sitter);
        goTo(sitter, { x, y: collider.y - x * Math.tan((slope * Math.PI) / 180) }, 0.5);
      }
    };
    const seesaw = () => lean(SLOPE * Math.sign(load()));
    const balance = () => {
      lean(0);
      display(panda, 'happy1');
      display(rabbit, 'happy2');
      right(collider, 1.5);
    };
    const placed = new Set<Node>();
    const sit = ({ current }: TouchEvent) => {
      if (placed.add(current).size === 2) {
        // Back to back, and the lighter one further out.
        goTo(panda, { x: -40, y: collider.y });
        goTo(rabbit, { x: 100, y: collider.y });
      }
      if (isLevel()) balance();
      else seesaw();
    };
    const miss = (event: TouchEvent) => {
      placed.delete(event.current);
      seesaw();
      wrong(event);
    };
    // The support may as well go under the heavier one.
    drag(support, isLevel, balance, { along: 'x', within: between({ xMin: -110, xMax: 110 }) });
    drag([panda, rabbit], onto(collider), sit, { tap: undefined, miss });
    dragDecoy(...others);
  }
}
