import { on, sequence, show, wait } from '../../engine/actions.ts';
import { ask, display, forAWhile, Keypad, level, Node, right } from '../../level/words.ts';

/** On the screen stand six noughts, until one types. The note beside it was written by a ghost. */
export class LevelSorrel5_113 extends level({ phone: Node, password: Keypad, blackBG: Node, role: Node }) {
  openTouch() {
    const { phone, password, blackBG, role } = this;
    const unlock = () => {
      password.node.active = false;
      display(phone, 'phone2');
      right(phone);
    };
    const appear = sequence(wait(0.7), show(), on(blackBG, show()));
    const haunt = () => forAWhile(2.2, [role, blackBG], () => role.run(appear));
    ask(password, '000000', unlock, { 111888: haunt });
  }
}
