import { moveBy, overshoot } from '../../engine/actions.ts';
import { between, carrying, decoy, display, dragDecoy, level, listen, Node, right } from '../../level/words.ts';

/** Neither money nor threats make a liar honest, but everybody sees it when his nose grows. */
export class LevelPell8_19 extends level({
  role: Node,
  nose: Node,
  money: Node,
  girl: Node,
  bomb: Node,
  collider: Node,
}) {
  openTouch() {
    const { nose, role } = this;
    dragDecoy(this.bomb, this.girl, this.money);
    decoy(role);
    const pullOut = carrying([nose], {
      along: 'x',
      within: between({ xMin: -80, xMax: -28 }),
      moved(event) {
        if (nose.x >= -70) return;
        display(role, 'role.caught');
        nose.run(moveBy(0.4, -110, 0, overshoot));
        right(event, 2);
      },
    });
    listen(this.collider, { move: pullOut });
  }
}
