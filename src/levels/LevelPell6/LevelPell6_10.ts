import { call, moveTo, sequence, wait } from '../../engine/actions.ts';
import {
  display,
  level,
  Node,
  nothing,
  once,
  press,
  right,
  swipe,
  tap,
  undisturbed,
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

    const poke = undisturbed((event, over) => {
      const reopen = call(() => isShut() || display(crocodile, 'crocodile1'));
      const arrive = call(() => {
        if (isShut()) return right(event);
        display(crocodile, 'crocodile2');
        wrong(event);
        finger.run(sequence(wait(0.6), reopen, moveTo(0.2, -200, 20), call(over)));
      });
      finger.run(sequence(moveTo(0.2, -120, 20), arrive));
    });
    tap(finger, poke);
  }
}
