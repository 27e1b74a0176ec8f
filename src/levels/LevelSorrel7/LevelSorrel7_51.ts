import { fadeOut, moveBy, together, turnBy } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  goHome,
  level,
  Node,
  onto,
  press,
  right,
  scaled,
  stayAt,
  unlisten,
  vanishInto,
  wrong,
} from '../../level/words.ts';

/** A fox with five tails is wanted, and this one has six. What a sneeze blows off, the boy shows with his hat. */
export class LevelSorrel7_51 extends level({
  boy: Node,
  ghost: Node,
  girl1: Node,
  tail1_1: Node,
  tail1_2: Node,
  girl2: Node,
  duck: Node,
  chain: Node,
  poison: Node,
  rope: Node,
}) {
  openTouch() {
    const { boy, ghost, girl1, tail1_1, tail1_2, girl2, poison, rope } = this;
    const closeTo = (girl: Node) => scaled(girl.worldBox, 0.3, 0.5);
    dragDecoy(this.duck, this.chain);
    // Nor can a tail be pulled off by hand.
    press([girl1, girl2, tail1_1], wrong);
    drag(boy, onto(closeTo(girl1), closeTo(girl2)), () => {
      display(boy, 'boy2');
      goHome(boy, 0.12);
    });
    drag(rope, onto(boy), () => {
      unlisten(rope);
      boy.adopt(rope);
      stayAt(rope, { x: 8, y: -40 }, 0.1);
    });
    drag(poison, onto(girl1, tail1_1), () => {
      vanishInto(poison, girl1);
      ghost.active = true;
      display(girl1, 'sneezing');
      tail1_2.run(together(moveBy(0.5, 160, 120), turnBy(0.5, 400), fadeOut(0.5)));
      right(girl1, 2);
    });
  }
}
