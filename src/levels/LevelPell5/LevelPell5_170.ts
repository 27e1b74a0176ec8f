import { call, moveTo, scaleTo, sequence, together } from '../../engine/actions.ts';
import { display, drag, level, Node, press, right, solved, touching, wrong } from '../../level/words.ts';

/** The purse could eat them all, but its mouth is a zip without a slider. */
export class LevelPell5_170 extends level({ knife: Node, role: Node, paint: Node, rubber: Node, ball: Node }) {
  openTouch() {
    const { knife, role, paint, rubber } = this;
    const potatoes = this.ball.children;
    press(potatoes, wrong);
    drag([knife, role, paint, rubber], touching(role, knife), () => {
      solved();
      knife.active = false;
      display(role, 'role_2');
      const full = call(() => right(role, 1.2));
      const home = together(moveTo(0.4, 0, -60), scaleTo(0.4, 1));
      role.run(sequence(together(moveTo(1, -250, 183), scaleTo(1, 0.6)), moveTo(1, 150, 183), home, full));
      potatoes.forEach((potato, index) => {
        this.after(1 + 0.2 * index, () => (potato.active = false));
      });
    });
  }
}
