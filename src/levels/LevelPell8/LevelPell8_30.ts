import { moveBy, together, turnBy } from '../../engine/actions.ts';
import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** Who knows kung fu needs no bottle opener. */
export class LevelPell8_30 extends level({ role: Node, coke: Node, coke_lid: Node }) {
  openTouch() {
    const { role, coke, coke_lid } = this;
    decoy(coke, role);
    tap(role.children[0], event => {
      display(role, 'role_2');
      display(coke, 'coke_2');
      coke_lid.run(together(moveBy(1, 600, 600), turnBy(1, 1800)));
      right(event, 1.55);
    });
  }
}
