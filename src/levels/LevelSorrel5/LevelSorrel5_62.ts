import { moveBy, scaleTo, together } from '../../engine/actions.ts';
import { ask, click, display, forAWhile, Keypad, level, Node, press, right, wrong } from '../../level/words.ts';

/** Nobody knows the barber's number, but his name can be dialled: each key bears letters. */
export class LevelSorrel5_62 extends level({ client: Node, ghost: Node, keyboard: Keypad }) {
  openTouch() {
    press(this.client, wrong);
    this.keyboard.changed = () => this.keyboard.entry && click();
    const answered = () => {
      display(this.client, 'trimmed');
      right(this.client);
    };
    // In Chinese 7788 is a mess, and so is the hair of whoever answers.
    ask(this.keyboard, '8669', answered, { 7788: () => this.wakeGhost() });
  }

  private wakeGhost() {
    const { ghost } = this;
    forAWhile(1.4, [ghost], () => {
      ghost.active = true;
      ghost.scale = 0.5;
      ghost.run(together(scaleTo(0.8, 1), moveBy(0.8, 0, 300)));
    });
  }
}
