import { moveBy, scaleTo, together } from '../../engine/actions.ts';
import {
  ask,
  display,
  forAWhile,
  goHome,
  Keypad,
  level,
  Node,
  press,
  right,
  settle,
  wrong,
} from '../../level/words.ts';

/** Nobody knows the barber's number, but his name can be dialled: each key bears letters. */
export class LevelSorrel5_62 extends level({ client: Node, ghost: Node, keyboard: Keypad }) {
  openTouch() {
    settle(this.ghost);
    press(this.client, wrong);
    const answered = () => {
      display(this.client, 'trimmed');
      right(this.client);
    };
    // In Chinese 7788 is a mess, and so is the hair of whoever answers.
    ask(this.keyboard, '8669', answered, { 7788: () => forAWhile(1.4, () => this.wakeGhost()) });
  }

  private wakeGhost() {
    const { ghost } = this;
    ghost.active = true;
    ghost.scale = 0.5;
    ghost.run(together(scaleTo(0.8, 1), moveBy(0.8, 0, 300)));
    return () => {
      ghost.active = false;
      goHome(ghost, 0);
    };
  }
}
