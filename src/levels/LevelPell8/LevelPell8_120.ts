import { call, jumpTo, moveTo, sequence, turnBy, wait } from '../../engine/actions.ts';
import {
  display,
  drag,
  exactly,
  level,
  lost,
  Node,
  onto,
  right,
  solved,
  stayAt,
  tap,
  unlisten,
} from '../../level/words.ts';

/** Whoever eats the banana throws away the peel, and somebody slips on it. So don't feed the monkey. */
export class LevelPell8_120 extends level({ role: Node, monkey: Node, bananas: Node }) {
  openTouch() {
    const { role, monkey, bananas } = this;
    const isCaught = call(() => lost(role));
    /** From now on it is too late to feed or to touch anybody. */
    const lookOn = () => {
      for (const banana of bananas.children) banana.state.isNotMove = true;
      for (const one of [role, monkey]) unlisten(one);
    };
    tap([role, monkey], () => {
      lookOn();
      monkey.run(sequence(moveTo(1, role.x + 100, role.y), isCaught));
    });
    const slip = call(() => {
      display(monkey, 'monkey_2');
      display(role, 'role_2');
      right(monkey, 2);
    });
    const fall = call(() => {
      display(role, 'role_3');
      lost(role);
    });
    // The monkey has to be hit; beside the climber is near enough.
    const eaterOf = (banana: Node) => exactly(onto(monkey, role))(banana) || onto(role)(banana);
    drag(bananas.children, eaterOf, (event, eater) => {
      const banana = event.current;
      if (eater === role) solved();
      lookOn();
      const [target, end] = eater === role ? [monkey, slip] : [role, fall];
      stayAt(banana, { x: eater.x, y: eater.y + (eater === role ? 120 : 100) }, 0);
      display(banana, 'banana_2');
      const peel = call(() => display(banana, 'banana_3'));
      // It lies where the legs were, clear of the face.
      const hit = call(() => target.run(sequence(turnBy(0.2, -90), end)));
      banana.run(sequence(wait(0.5), peel, jumpTo(1, target.x + 26, target.y, 200), hit));
    });
  }
}
