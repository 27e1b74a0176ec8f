import { wobble } from '../../engine/actions.ts';
import { goTo, inSight, level, Node, nothing, right, tilt, turnAlong, vibrate, wield } from '../../level/words.ts';

/** However it is moved, it points sideways. So the phone has to lie on its side. */
export class LevelRusk4_67 extends level({ pen: Node }) {
  openTouch() {
    const { pen } = this;
    wield(pen, nothing, { back: 'never', ...inSight });
    const point = () => {
      vibrate();
      turnAlong(pen, 90);
      // Upright it stands on its tip.
      this.after(0.9, () => goTo(pen, { x: 0, y: -50 }));
      right(this.node);
    };
    const stir = () => pen.run(wobble(1, 5, 4));
    tilt(({ x }) => x > 0.85, point, 1, stir);
  }
}
