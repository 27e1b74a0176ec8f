import { wobble } from '../../engine/actions.ts';
import { goTo, inSight, level, Node, nothing, right, turnAlong, wield } from '../../level/words.ts';
import { settleDown } from './settleDown.ts';

/** However it is moved, it points sideways. So the phone has to lie on its side. */
export class LevelRusk4_67 extends level({ pen: Node }) {
  openTouch() {
    const { pen } = this;
    wield(pen, nothing, { back: 'never', ...inSight });
    const point = () => {
      turnAlong(pen, 90);
      // Upright it stands on its tip.
      this.after(0.9, () => goTo(pen, { x: 0, y: -50 }));
      right(this.node);
    };
    const stir = () => pen.run(wobble(1, 5, 4));
    settleDown(({ x }) => x > 0.85, point, stir);
  }
}
