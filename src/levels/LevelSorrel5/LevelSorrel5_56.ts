import { on, sequence, show, wait } from '../../engine/actions.ts';
import {
  askInVain,
  click,
  display,
  forAWhile,
  hold,
  Keypad,
  level,
  Node,
  right,
  type TouchEvent,
  wrongTap,
} from '../../level/words.ts';

/** Nobody remembers the code, but the phone knows its owner's finger. */
export class LevelSorrel5_56 extends level({
  password: Keypad,
  phone: Node,
  role: Node,
  blackBG: Node,
  homeNode: Node,
}) {
  openTouch() {
    const { password, phone, role, blackBG, homeNode } = this;
    const answer = sequence(wait(0.7), show(), on(blackBG, show()));
    const callPolice = () => forAWhile(2.2, [role, blackBG], () => role.run(answer));
    askInVain(password, { 110110: callPolice });

    const unlock = () => {
      click();
      for (const each of [password.node, homeNode, role, blackBG]) each.active = false;
      display(phone, 'phone2');
      right(phone);
    };
    // A finger that slides away had something else in mind.
    const tooSoon = (event: TouchEvent) => event.touch.isTap && wrongTap(event);
    hold(homeNode, 1.5, unlock, { tooSoon });
  }
}
