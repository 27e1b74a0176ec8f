import { call, jumpBy, sequence } from '../../engine/actions.ts';
import { decoy, display, drag, level, Node, onto, right, solved, stayAt, tap, wrong } from '../../level/words.ts';

/** One of the stepping stones is missing. The frog has found a use for it. */
export class LevelPell8_133 extends level({ bg: Node, diamond: Node, role: Node, frog: Node, collider: Node }) {
  openTouch() {
    const { diamond, role, collider } = this;
    decoy(this.bg);
    drag(diamond, onto(collider), () => {
      diamond.rotation = 0;
      stayAt(diamond, collider, 0);
      display(this.frog, 'frog_2');
    });
    tap(role, event => {
      if (!diamond.state.isNotMove) return wrong(event);
      solved();
      display(role, 'role_2');
      const arrive = call(() => {
        display(role, 'role_3');
        right(role, 2);
      });
      role.run(sequence(jumpBy(2, 380, 0, 100, 3), arrive));
    });
  }
}
