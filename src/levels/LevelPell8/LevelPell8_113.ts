import { wobble } from '../../engine/actions.ts';
import {
  type Act,
  display,
  drag,
  goTo,
  isOn,
  level,
  Node,
  overlap,
  progress,
  right,
  spread,
  tap,
  wrong,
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
    const narrow = ground.scaleX;
    const miss: Act = event => {
      // It has begun to grow: he is on the right way, but still too early.
      if (event.current === role && ground.scaleX > narrow && isOn(event, ground)) {
        progress(event);
        ground.run(wobble(0.4, 4, 2));
      }
      wrong(event);
    };
    const slipsIn = () => role.active && ground.scaleX === 1 && overlap(role, ground);
    const isCovered = () => !role.active && overlap(grass, ground);
    drag(
      [role, grass],
      () => slipsIn() || isCovered(),
      () => {
        if (role.active) {
          role.active = false;
          display(ground, 'ground_2');
          return;
        }
        goTo(grass, ground, 0);
        display(wind, 'wind_2');
        right(ground, 2);
      },
      { miss },
    );
  }
}
