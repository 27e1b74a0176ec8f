import { type Act, decoy, display, drag, goHome, level, Node, onto, right, solved } from '../../level/words.ts';

/** A seesaw is no fun alone. But an egg only needs somebody who keeps it warm. */
export class LevelPell8_132 extends level({ bg: Node, tortoise: Node, egg: Node, role: Node }) {
  openTouch() {
    const { role, egg, tortoise } = this;
    decoy(this.bg);
    const hatch: Act = event => {
      solved();
      role.moveTo(egg.x, egg.y + 100);
      display(role, 'role_2');
      this.after(1.5, () => {
        goHome(role, 0);
        tortoise.active = true;
        display(role, 'role_3');
        display(egg, 'egg_2');
        right(event, 2);
      });
    };
    drag(role, onto(egg), hatch);
    // Whoever brings him the egg means the same, and he sits down on it in the nest.
    drag(egg, onto(role), event => {
      goHome(egg, 0);
      hatch(event);
    });
  }
}
