import { jumpTo } from '../../engine/actions.ts';
import {
  click,
  display,
  drag,
  goTo,
  inSight,
  inTurn,
  level,
  Node,
  onto,
  right,
  tap,
  wrong,
} from '../../level/words.ts';

/** Up there he doesn't hear the alarm clock on the floor. It has to stand on him. */
export class LevelSorrel13_99 extends level({ clock: Node, effects: Node, boy: Node, sleep: Node, checkNode: Node }) {
  openTouch() {
    const { clock, boy } = this;
    const floor = clock.y;
    const fall = () => goTo(clock, { x: clock.x, y: floor });
    const ring = () => {
      // Dropped beside him, it would hang in the air.
      const onHim = Math.max(-110, Math.min(120, clock.x));
      clock.run(jumpTo(0.15, onHim, 201, 20));
      this.effects.active = true;
      this.effects.x = onHim;
      this.sleep.active = false;
      display(boy, 'boy1');
      right(boy);
    };
    tap(boy, wrong, { at: 'release' });
    drag(clock, onto(this.checkNode), ring, { ...inSight, back: 'never', miss: inTurn(click, wrong, fall) });
  }
}
