import { moveBy } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  goHome,
  goTo,
  level,
  Node,
  once,
  onto,
  press,
  puzzled,
  right,
  vanish,
  wrong,
} from '../../level/words.ts';

/** She is wherever the sign of her bus stop says. A taxi brings her to him as well, but that is not what was asked. */
export class LevelSorrel5_273 extends level({
  place: Node,
  man: Node,
  girl1: Node,
  girl2: Node,
  taxi: Node,
  busstation: Node,
  taxiCheckNode: Node,
  busstationCheckNode: Node,
  btArr: [Node],
}) {
  openTouch() {
    const { girl1, taxi, busstation, busstationCheckNode } = this;
    const [sea, ...others] = this.btArr;
    press([taxi, busstation], wrong);
    dragDecoy(...others);
    const ride = once(event => {
      vanish(girl1, 0.15);
      taxi.run(moveBy(1.5, 500, 0));
      this.after(1.7, () => {
        if (this.gameOver) return;
        display(this.man, 'kiss');
        this.girl2.active = false;
        puzzled(event);
      });
    });
    drag(girl1, onto(this.taxiCheckNode), ride);
    drag(sea, onto(busstationCheckNode), () => {
      const [name] = sea.children;
      busstation.adopt(name);
      goTo(name, busstationCheckNode, 0);
      sea.active = false;
      this.arrive();
    });
  }

  private arrive() {
    const { girl1 } = this;
    display(this.place, 'seaside');
    this.man.active = this.girl2.active = false;
    goHome(girl1, 0);
    display(girl1, 'glad');
    girl1.active = true;
    girl1.opacity = 255;
    right(this.busstationCheckNode);
  }
}
