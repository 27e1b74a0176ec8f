import { call, easeInOut, moveBy, moveTo, sequence } from '../../engine/actions.ts';
import { decoy, display, drag, inSight, level, Node, onto, pull, right, solved } from '../../level/words.ts';

/** Nothing reaches up to the kite. The boy gets there by air. */
export class LevelPell8_123 extends level({
  tree: Node,
  balloon: Node,
  stone: Node,
  ladder: Node,
  role: Node,
  kite: Node,
}) {
  openTouch() {
    const { balloon, role, kite } = this;
    decoy(role, this.tree);
    pull([this.stone, this.ladder], { along: 'x', ...inSight });
    drag(balloon, onto(role), () => {
      solved();
      role.children[0].add(balloon);
      balloon.moveTo(0, 0);
      display(balloon, 'held');
      display(role, 'flying');
      role.run(
        sequence(
          moveTo(1, 144, 190),
          call(() => right(role, 2)),
          call(() => {
            role.adopt(kite);
            display(kite, 'caught');
          }),
          moveBy(0.8, -190, 40, easeInOut),
        ),
      );
    });
  }
}
