import { ask, display, Keypad, level, Node, right, showFor, tap, wrong } from '../../level/words.ts';

/** On the screen stand six noughts, until one types. The note beside it was written by a ghost. */
export class LevelSorrel5_113 extends level({ phone: Node, password: Keypad, blackBG: Node, role: Node }) {
  openTouch() {
    const { phone, password, blackBG, role } = this;
    const unlock = () => {
      password.node.active = false;
      display(phone, 'phone2');
      right(phone);
    };
    const ghost = [blackBG, role];
    const haunt = () =>
      this.after(0.7, () => {
        // It scares nobody who types on.
        if (password.entry) return;
        for (const each of ghost) showFor(1.5, each);
      });
    // Whoever shoos it away types nothing on the keys behind it.
    tap(ghost, event => {
      for (const each of ghost) each.active = false;
      wrong(event);
    });
    ask(password, '000000', unlock, { 111888: haunt });
  }
}
