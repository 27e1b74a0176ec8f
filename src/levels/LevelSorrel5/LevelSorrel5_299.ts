import { moveBy } from '../../engine/actions.ts';
import {
  display,
  drag,
  goHome,
  inSight,
  level,
  loose,
  Node,
  onto,
  press,
  right,
  spread,
  unlisten,
  vanishInto,
  wrong,
} from '../../level/words.ts';

/** There is cream but no cone. The jewel has just its shape. */
export class LevelSorrel5_299 extends level({
  girlCheckNode: Node,
  girl1: Node,
  girl2: Node,
  girl3: Node,
  table: Node,
  poster: Node,
  feces: Node,
  diamond: Node,
}) {
  openTouch() {
    const { girlCheckNode, girl1, girl2, girl3, feces: cream, diamond } = this;
    press([girlCheckNode, girl1, this.table], wrong);
    loose(this.poster, inSight);
    // With so many guests she would like to be two.
    spread(girlCheckNode, () => {
      girl3.active = true;
      girl2.run(moveBy(0.2, 80, 0));
      girl3.run(moveBy(0.2, -80, 0));
    });
    const fillCone = () => {
      diamond.active = false;
      display(cream, 'ice');
      unlisten(cream);
      goHome(cream, 0);
      drag(cream, onto(girl1), () => {
        vanishInto(cream, girl1);
        display(girl1, 'glad');
        display(girl2, 'girl3');
        right(girl1, 1.8);
      });
    };
    drag(diamond, onto(cream), fillCone);
    drag(cream, onto(diamond), fillCone);
  }
}
