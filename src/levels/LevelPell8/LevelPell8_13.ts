import { call, moveTo, on, sequence } from '../../engine/actions.ts';
import {
  type Act,
  display,
  flick,
  forAWhile,
  level,
  Node,
  once,
  right,
  solved,
  swipe,
  tap,
  wrong,
} from '../../level/words.ts';

/** The sheep sleep behind an open gate. Whoever wakes them calls the wolf; a flick shuts the gate in time. */
export class LevelPell8_13 extends level({ handrails: Node, sheeps: Node, wolf: Node }) {
  openTouch() {
    const { wolf } = this;
    const gate = this.handrails.children.slice(-1)[0];
    const animals = [wolf, ...this.sheeps.children];
    const raid: Act = event => {
      const noticed = call(() => wrong(event));
      forAWhile(1.2, [wolf], () => wolf.run(sequence(moveTo(1, 100, 100), noticed)));
    };
    const shut: Act = event => {
      const foiled = call(() => {
        display(wolf, 'wolf.foiled');
        right(event, 1.5);
      });
      solved();
      gate.run(sequence(moveTo(0.5, 0, gate.y), on(wolf, moveTo(0.5, 40, -100)), foiled));
    };
    tap(animals, raid);
    const pulled = once(shut);
    flick(gate, 'right', 10, pulled);
    // A calm finger shuts it as well, and so does a tap on its arrow.
    swipe(gate, 'right', pulled, { at: 'move', tap: pulled });
  }
}
