import { moveBy } from '../../engine/actions.ts';
import { decoy, display, drag, level, Node, onto, right } from '../../level/words.ts';

/** Her new shoes must stay dry. Her bag need not. */
export class LevelPell7_21 extends level({ couple: Node, bag: Node, fingers: Node, pool: Node }) {
  openTouch() {
    const { couple, bag, fingers, pool } = this;
    decoy(couple, pool);
    drag(bag, onto(pool), event => {
      bag.rotation = 90;
      bag.moveTo(0, 0);
      pool.add(bag);
      fingers.active = false;
      display(couple, 'dry');
      couple.run(moveBy(1, 328, 0));
      right(event, 2);
    });
  }
}
