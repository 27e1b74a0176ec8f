import { jumpBy } from '../../engine/actions.ts';
import type { Reading } from '../../engine/motion.ts';
import {
  click,
  display,
  drag,
  forAWhile,
  inTurn,
  level,
  Node,
  onto,
  press,
  right,
  Shakes,
  showFor,
  stayAt,
  tap,
  vibrate,
  wrong,
} from '../../level/words.ts';

/** She jumps in vain, and the chameleon's tongue is too short; but not from the top of her head. */
export class LevelSorrel7_21 extends level({
  ceiling: Node,
  cockroach: Node,
  chameleon: Node,
  tongue: Node,
  girl1: Node,
  tree: Node,
  bt: Node,
  girlCheckNode: Node,
}) {
  private shakes = new Shakes();

  openTouch() {
    const { cockroach, chameleon, tongue, girl1, girlCheckNode } = this;
    tap(this.bt, () => forAWhile(0.75, [girl1], () => girl1.run(jumpBy(0.75, 0, 0, 70, 2))));
    press([this.ceiling, cockroach, girl1, this.tree], wrong);
    const reach = (seconds: number, lean: number) => {
      tongue.rotation = lean;
      showFor(seconds, tongue);
    };
    // From its plant the tongue doesn't reach: so it has to climb.
    const reachInVain = () => reach(0.8, 40);
    const catchIt = () => {
      stayAt(chameleon, girlCheckNode, 0);
      reach(0.3, 0);
      this.after(0.3, () => {
        cockroach.active = false;
        display(girl1, 'glad');
      });
      right(this.node, 1.8);
    };
    const missed = inTurn(click, wrong, reachInVain);
    const drawIn = () => {
      tongue.active = false;
    };
    // While it is out, it would touch her for the chameleon.
    drag(chameleon, onto(girlCheckNode), catchIt, { start: drawIn, tap: missed, miss: missed });
    this.setAccelerometerEnabled(true);
  }

  /** Whoever shakes the house shakes it down, right onto her. */
  onAccelerometerChange(reading: Reading) {
    if (!this.shakes.enough(reading)) return;
    const { cockroach, girl1 } = this;
    forAWhile(0.8, [cockroach, girl1], () => {
      vibrate();
      display(girl1, 'girl2');
      cockroach.active = false;
    });
  }
}
