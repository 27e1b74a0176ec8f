import { moveTo, overshoot } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import {
  between,
  carrying,
  decoy,
  display,
  dragDecoy,
  level,
  listen,
  Node,
  right,
  type TouchEvent,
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
    const grow = (event: TouchEvent) => {
      display(role, 'role.caught');
      nose.run(moveTo(0.4, -180, 0, overshoot));
      right(event, 2);
    };
    const pullOut = carrying([nose], {
      along: 'x',
      within: between({ xMin: -80, xMax: -28 }),
      moved: event => nose.x < -70 && grow(event),
    });
    // Whichever way one pulls, it is pulled.
    const isPulled = ({ touch }: TouchEvent) => distance(touch.start, touch.location) > 60;
    listen(this.collider, { move: pullOut, release: event => isPulled(event) && grow(event) });
  }
}
