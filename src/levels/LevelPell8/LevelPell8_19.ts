import { moveTo, overshoot } from '../../engine/actions.ts';
import {
  type Act,
  between,
  carrying,
  decoy,
  display,
  dragDecoy,
  level,
  listen,
  Node,
  right,
  swipe,
} from '../../level/words.ts';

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
    const expose: Act = event => {
      display(role, 'role.caught');
      nose.run(moveTo(0.4, -185, 0, overshoot));
      right(event, 2);
    };
    const pullOut = carrying([nose], {
      along: 'x',
      within: between({ xMin: -80, xMax: -28 }),
      moved: event => nose.x < -70 && expose(event),
    });
    listen(this.collider, { move: pullOut });
    // Pulled is pulled, whichever way.
    swipe(this.collider, ['up', 'right', 'down'], expose, { at: 'move' });
  }
}
