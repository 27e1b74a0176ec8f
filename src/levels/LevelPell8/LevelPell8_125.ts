import { blink, moveBy, repeat, sequence, together, turnBy, wait } from '../../engine/actions.ts';
import { display, inTurn, level, Node, right, tap, wrong } from '../../level/words.ts';

/** The rooster shows how it is done: to stand on one leg, one lifts the other. */
export class LevelPell8_125 extends level({ role: Node, role_3: Node }) {
  hasMoreOpportunitiesPlay = false;

  openTouch() {
    const { role, role_3: thought } = this;
    const [feet] = role.children;
    thought.run(repeat(sequence(blink(1, 3), wait(1))));
    const topple = () => {
      display(role, 'role_4');
      role.run(together(turnBy(0.3, 90), moveBy(0.3, -90, -58)));
    };
    tap(role, inTurn(topple, wrong));
    tap(feet, event => {
      thought.stop();
      thought.active = false;
      display(role, 'role_2');
      role.x += 25;
      right(event, 2);
    });
  }
}
