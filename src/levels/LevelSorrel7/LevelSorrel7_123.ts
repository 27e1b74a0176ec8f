import { call, fadeOut, moveBy, sequence } from '../../engine/actions.ts';
import {
  click,
  display,
  drag,
  goTo,
  inTurn,
  level,
  Node,
  onto,
  press,
  right,
  stayAt,
  wrong,
} from '../../level/words.ts';

/** Where one portal is, there is another one below it: whoever goes in comes out wherever that lies. */
export class LevelSorrel7_123 extends level({
  closestool: Node,
  girl: Node,
  gush: Node,
  hole: Node,
  oldman: Node,
  portal2: Node,
  wall: Node,
  water: Node,
  manMask: Node,
  checkNode: Node,
}) {
  openTouch() {
    const { closestool, girl, gush, hole, oldman, portal2, wall, water, manMask, checkNode } = this;
    press([closestool, wall, girl, oldman], wrong);
    press(hole, () => {
      gush.active = true;
      water.run(fadeOut(0.2));
    });
    const appear = () => {
      stayAt(portal2, checkNode, 0);
      right(checkNode, 2);
      const comeOut = () => {
        goTo(manMask, checkNode, 0);
        display(oldman, 'arrived');
      };
      oldman.run(sequence(moveBy(0.5, 0, -oldman.height), call(comeOut), moveBy(0.5, 0, oldman.height)));
    };
    const show = (isShown: boolean) => {
      portal2.opacity = isShown ? 255 : 0;
    };
    const hide = inTurn(() => show(false), click, wrong);
    drag(portal2, onto(checkNode, closestool), appear, { start: () => show(true), tap: hide, miss: hide });
  }
}
