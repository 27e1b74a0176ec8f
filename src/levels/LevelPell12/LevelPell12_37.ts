import { moveTo, wobble } from '../../engine/actions.ts';
import {
  type Act,
  almost,
  between,
  display,
  displayFor,
  drag,
  goHome,
  level,
  listen,
  Node,
  onto,
  pan,
  right,
  settleAt,
  tap,
} from '../../level/words.ts';

/** He breaks every brick, but not the gong that stands beyond the edge. */
export class LevelPell12_37 extends level({
  role_1: Node,
  brick_2: Node,
  pipe: Node,
  effects: Node,
  mainlayer: Node,
}) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { role_1, brick_2, pipe, effects, mainlayer } = this;
    pan(mainlayer, { within: between({ xMin: -160, xMax: 160 }) });
    const clang: Act = event => {
      display(role_1, 'role_3');
      role_1.run(wobble(1, 4, 5));
      effects.active = true;
      right(event, 1.5);
    };
    // Once it lies there, it sounds as well under the player's own finger.
    const touchGong: Act = event => (brick_2.active ? almost(pipe) : clang)(event);
    // Whoever gives it to him lays it before him.
    const lay = () => {
      brick_2.active = false;
      settleAt(pipe, brick_2);
      goHome(pipe, 0.12);
      mainlayer.run(moveTo(0.3, 0, mainlayer.y));
      // By now he strikes however one pulls at his hand.
      listen(role_1, { release: clang }, { shared: true });
    };
    drag(pipe, onto(brick_2, role_1), lay, { tap: touchGong });

    const strike = () => {
      displayFor(1.5, role_1, 'role_2');
      displayFor(1.5, brick_2, 'brick_3');
    };
    tap(role_1, event => (brick_2.active ? strike() : clang(event)));
  }
}
