import { call, moveTo, sequence } from '../../engine/actions.ts';
import {
  display,
  forAWhile,
  level,
  Node,
  nothing,
  once,
  press,
  right,
  solved,
  swipe,
  tap,
  wrong,
} from '../../level/words.ts';

/** Nobody is bitten by a mouth that is shut, and a stroke down shuts it. */
export class LevelPell6_10 extends level({ crocodile: Node, finger: Node, fingerParent: Node }) {
  openTouch() {
    const { crocodile, finger, fingerParent } = this;
    const isShut = () => finger.parent === fingerParent;
    const shut = once(() => {
      display(crocodile, 'crocodile2');
      fingerParent.adopt(finger);
    });
    swipe(crocodile, 'down', shut, { at: 'move', distance: 30, tap: nothing });
    press(crocodile, event => isShut() || wrong(event));

    const poke = (arrive: () => void) => finger.run(sequence(moveTo(0.2, -120, 20), call(arrive)));
    tap(finger, event => {
      const bite = () => {
        display(crocodile, 'crocodile2');
        wrong(event);
      };
      if (!isShut()) return forAWhile(0.8, [finger, crocodile], () => poke(bite));
      solved();
      poke(() => right(event));
    });
  }
}
