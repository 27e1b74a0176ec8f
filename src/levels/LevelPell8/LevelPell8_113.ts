import { display, drag, goTo, level, Node, overlap, right, spread, tap } from '../../level/words.ts';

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
    );
  }
}
