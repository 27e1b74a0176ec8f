import { jumpTo, moveBy } from '../../engine/actions.ts';
import {
  display,
  drag,
  goHome,
  inArea,
  inSight,
  isHidden,
  level,
  loose,
  Node,
  nothing,
  onto,
  right,
  type TouchEvent,
  tap,
  vanish,
  wrong,
} from '../../level/words.ts';

/** Behind the banner they look equally tall. One of them has nothing under the feet. */
export class LevelSorrel13_44 extends level({
  streamer: Node,
  basketball: Node,
  boy1: Node,
  boy2: Node,
  boy3: Node,
  shins: Node,
  hoop: Node,
  rim: Node,
}) {
  openTouch() {
    const { streamer, basketball, boy1, boy2, boy3, shins, hoop, rim } = this;
    loose(streamer, { along: 'y', within: inArea });
    const choose = (event: TouchEvent, boy: Node) => {
      if (boy !== boy2 || isHidden(shins, streamer)) {
        // Or it would lie on whoever is to be tapped next.
        goHome(basketball);
        return wrong(event);
      }
      vanish(streamer, 0.3);
      display(boy2, 'dunk');
      boy2.run(moveBy(0.3, 0, 30));
      rim.active = true;
      basketball.run(jumpTo(0.5, hoop.x, hoop.y - 40, 120));
      right(boy2);
    };
    const boys = [boy1, boy2, boy3];
    // Some drag him to the hoop.
    tap(boys, event => choose(event, event.current), { at: 'release' });
    // Whoever gets the ball has been chosen, too; on the floor it only lies before what they stand on.
    const toWhom = onto(...boys);
    drag(basketball, ball => (ball.y > -300 ? toWhom(ball) : undefined), choose, {
      ...inSight,
      back: 'never',
      miss: nothing,
    });
  }
}
