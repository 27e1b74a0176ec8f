import { turnTo } from '../../engine/actions.ts';
import {
  between,
  display,
  drag,
  dragDecoy,
  goHome,
  goTo,
  level,
  Node,
  onto,
  press,
  right,
  settleAt,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** How far the board leans, and how much lower its right end lies when the rabbit weighs it down. */
const [SLOPE, DROP] = [12, 80];

/** The panda outweighs whatever one could add. But in the middle of the board nobody weighs anything. */
export class LevelSorrel5_87 extends level({ plank_1: Node, plank_2: Node, role: Node, collider: Node }) {
  openTouch() {
    const { plank_1, plank_2, role, collider } = this;
    const [panda, rabbit, ...others] = role.children;
    press(plank_2, wrong);
    const placed = new Set<Node>();
    const up = rabbit.position;
    const lean = (angle: number) => {
      plank_2.stop();
      plank_2.run(turnTo(0.5, angle));
    };
    /** With the panda in the middle the rabbit alone weighs down the other end. */
    const seesaw = () => {
      const isRabbitDown = placed.has(panda);
      lean(isRabbitDown ? SLOPE : -SLOPE);
      settleAt(rabbit, { x: up.x, y: isRabbitDown ? up.y - DROP : up.y });
      if (!placed.has(rabbit)) goHome(rabbit, 0.5);
    };
    /** Right above the middle, so that one sees that nobody weighs anything there. */
    const sitAlone = (sitter: Node) => {
      const toItsMiddle = (sitter.anchorX - 0.5) * sitter.width;
      goTo(sitter, { x: collider.x + toItsMiddle, y: collider.y }, 0.1);
      seesaw();
    };
    const balance = () => {
      lean(0);
      display(panda, 'happy1');
      display(rabbit, 'happy2');
      right(collider, 1.5);
    };
    const sit = ({ current: sitter }: TouchEvent) => {
      if (placed.add(sitter).size < 2) return sitAlone(sitter);
      for (const each of placed) goTo(each, collider, 0.1);
      balance();
    };
    const miss = (event: TouchEvent) => {
      if (placed.delete(event.current)) seesaw();
      wrong(event);
    };
    // The support may as well go under the heavier one.
    const isNearPanda = () => !placed.size && plank_1.x < -60;
    const levelOut = () => {
      for (const sitter of [panda, rabbit]) goTo(sitter, { x: sitter.x, y: collider.y }, 0.5);
      balance();
    };
    drag(plank_1, isNearPanda, levelOut, { along: 'x', within: between({ xMin: -110, xMax: 110 }) });
    drag([panda, rabbit], onto(collider), sit, { tap: undefined, miss });
    dragDecoy(...others);
  }
}
