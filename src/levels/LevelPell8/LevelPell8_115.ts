import { moveTo, scaleTo, together } from '../../engine/actions.ts';
import { display, drag, dragDecoy, level, Node, onto, right } from '../../level/words.ts';

/** Nobody answers a letter in a bottle. But who would let a bottle full of money float by? */
export class LevelPell8_115 extends level({
  bottle: Node,
  stone: Node,
  money: Node,
  ring: Node,
  paper: Node,
  ship: Node,
  role: Node,
}) {
  openTouch() {
    const { bottle, money, ship } = this;
    dragDecoy(bottle, this.paper, this.ring, this.stone);
    drag(money, onto(bottle), event => {
      right(event, 2);
      money.run(together(moveTo(0.5, bottle.x, bottle.y), scaleTo(0.5, 0.3)));
      this.after(0.5, () => {
        money.active = false;
        display(bottle, 'full');
        display(this.role, 'saved');
        display(ship, 'rescue');
        ship.run(moveTo(1, 110, 60));
      });
    });
  }
}
