import { wobble } from '../../engine/actions.ts';
import {
  type Act,
  display,
  drag,
  forAWhile,
  goHome,
  goTo,
  halfRight,
  level,
  Node,
  onto,
  overlap,
  right,
  spread,
  tap,
} from '../../level/words.ts';

/** The storm takes whatever stands in its way. The burrow is too small, but that can be mended. */
export class LevelPell8_113 extends level({ ground: Node, role: Node, grass: Node, wind: Node }) {
  openTouch() {
    const { ground, role, grass, wind } = this;
    tap(ground, () => {
      ground.scale = Math.min(ground.scaleX + 0.2, 1);
    });
    spread(ground, () => {
      ground.scale = 1;
    });
    /** However he wriggles, he doesn't get in. */
    const getStuck: Act = event => {
      halfRight(event);
      goHome(role, 0);
      forAWhile(0.9, [role], () => {
        role.moveTo(ground.x, role.y - 10);
        role.run(wobble(0.9, 7, 3));
      });
    };
    drag(role, onto(ground), event => {
      if (ground.scaleX < 1) return getStuck(event);
      role.active = false;
      display(ground, 'ground_2');
    });
    drag(
      grass,
      () => !role.active && overlap(grass, ground),
      () => {
        goTo(grass, ground, 0);
        display(wind, 'wind_2');
        right(ground, 2);
      },
    );
  }
}
