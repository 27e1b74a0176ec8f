import { ask, display, Keypad, level, listen, Node, nothing, press, right, wrong } from '../../level/words.ts';

/** On the screen stand six noughts, until one types. The note beside it was written by a ghost. */
export class LevelSorrel5_113 extends level({ phone: Node, password: Keypad, blackBG: Node, role: Node }) {
  openTouch() {
    const { phone, password, blackBG, role } = this;
    const unlock = () => {
      password.node.active = false;
      display(phone, 'phone2');
      right(phone);
    };
    ask(password, '000000', unlock, { 111888: () => this.after(0.7, this.haunt) });
    press(role, wrong);
    listen(blackBG, { start: nothing });
  }

  private haunt = () => {
    const appear = (there: boolean) => () => {
      this.blackBG.active = this.role.active = there;
    };
    appear(true)();
    this.after(1.5, appear(false));
  };
}
