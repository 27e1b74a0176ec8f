import { fadeOut } from '../../engine/actions.ts';
import {
  click,
  display,
  fading,
  goHome,
  goTo,
  inArea,
  level,
  Node,
  overlap,
  press,
  pull,
  right,
  rub,
  settle,
  vibrate,
  wrong,
} from '../../level/words.ts';

/** She sleeps as long as her snoring hangs in the air. Two hands find out what else sleeps under the quilt. */
export class LevelSorrel5_101 extends level({ bed: Node, girl: Node, quilt: Node, snake: Node, zzz: Node }) {
  openTouch() {
    const { bed, girl, quilt, snake, zzz } = this;
    press([bed, quilt], wrong);

    const wake = () => {
      click();
      display(girl, 'awake');
      zzz.run(fadeOut(0.3));
      vibrate();
      right(bed);
    };
    rub(zzz, 8, wake, { counted: fading(zzz, 30) });

    let isOut = false;
    settle(snake);
    const peep = () => {
      if (isOut !== overlap(quilt, snake)) return;
      isOut = !isOut;
      if (isOut) goTo(snake, { x: snake.x, y: -234 }, 0.3);
      else goHome(snake, 0.1);
    };
    pull(quilt, { fingers: 2, along: 'x', within: inArea, moved: peep });
  }
}
