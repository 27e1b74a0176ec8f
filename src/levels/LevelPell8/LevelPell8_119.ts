import { type Act, display, drag, goTo, level, lost, Node, off, right, solved, tap } from '../../level/words.ts';

/** Among golden warriors a grey one is found out at once. In the sun he turns as golden as they are. */
export class LevelPell8_119 extends level({
  weapons_1: Node,
  weapons_2: Node,
  role: Node,
  sun: Node,
  could: Node,
  collider: Node,
}) {
  openTouch() {
    const { role, sun, could: cloud } = this;
    const lineUp = (picture: string) => {
      goTo(role, { x: -70, y: -60 }, 0);
      role.scale = 1;
      display(role, picture);
    };
    const charge: Act = event => {
      lineUp('role_4');
      for (const weapon of [this.weapons_1, this.weapons_2]) display(weapon, 'weapons_2');
      lost(event, 1.5);
    };
    tap([role, this.collider], charge);
    drag(
      cloud,
      off(sun),
      () => {
        solved();
        display(role, 'role_2');
        this.after(0.5, () => {
          lineUp('role_3');
          right(role, 2);
        });
      },
      { along: 'x' },
    );
  }
}
