import { moveBy, scaleTo, together } from '../../engine/actions.ts';
import { decoy, display, drag, goTo, level, Node, right, touching } from '../../level/words.ts';

/** There is wind enough and a mast, only no sail. But somebody has done the washing. */
export class LevelPell8_121 extends level({ bg: Node, role: Node, clothes: Node, bananas: Node, rightPos: Node }) {
  openTouch() {
    const { role, clothes, rightPos } = this;
    decoy(this.bg);
    drag([...this.bananas.children, clothes], touching(clothes, role), event => {
      goTo(clothes, rightPos, 0);
      display(clothes, 'sail');
      display(role, 'role_2');
      role.adopt(clothes);
      role.run(together(moveBy(1.8, -70, 160), scaleTo(1.8, 0.7)));
      right(event, 2);
    });
  }
}
