import { fadeIn } from '../../engine/actions.ts';
import {
  Choice,
  decoy,
  display,
  drag,
  goTo,
  inTurn,
  level,
  Node,
  outOf,
  right,
  rub,
  tap,
  vanish,
} from '../../level/words.ts';

/** Each number counts the mines around it, so nothing but mines is left. */
const MINES = [2, 5, 6, 7, 9, 10, 13, 14, 15];

export class LevelSorrel5_301 extends level({
  grid: Node,
  circleArr: [Node],
  box: Node,
  eye: Node,
  girl1: Node,
  girl2: Node,
}) {
  openTouch() {
    const { grid, circleArr, girl1 } = this;
    decoy(girl1);
    const marks = new Choice(circleArr, { show: (circle, marked) => (circle.opacity = marked ? 255 : 0) });
    const judge = () => {
      if (!marks.is(...MINES)) return;
      display(girl1, 'glad');
      right(grid);
    };
    tap(circleArr, inTurn(marks.toggle, judge));
    rub(this.box, 10, () => this.findSister());
  }

  /** Below the dust of the box somebody has been playing hide-and-seek. */
  private findSister() {
    const { box, eye, girl2 } = this;
    display(box, 'clean');
    eye.active = true;
    drag(eye, outOf(box), () => {
      goTo(eye, girl2, 0.1);
      vanish(eye, 0.2);
      girl2.run(fadeIn(0.15));
      decoy(girl2);
    });
  }
}
