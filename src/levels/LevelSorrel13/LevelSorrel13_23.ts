import { Alarm, display, level, Node, right, tap, wrong } from '../../level/words.ts';

/** So many pushes bring his nose far enough from the screen, each by so much. */
const PUSHES = 4;
const PUSH = 30;

/** He doesn't hear a word, but his chair has castors. */
export class LevelSorrel13_23 extends level({ desk: Node, boy: Node, checkNode: Node, backrest: Node }) {
  private clickBoyCount = 0;

  openTouch() {
    const { boy } = this;
    const settled = new Alarm();
    tap([boy, this.desk], wrong);
    // A finger that pulls the chair away pushes it as well.
    tap(
      [this.checkNode, this.backrest],
      event => {
        boy.x += PUSH;
        if (++this.clickBoyCount < PUSHES) {
          display(boy, 'rolling');
          return settled.set(0.6, () => display(boy, 'boy'));
        }
        settled.stop();
        display(boy, 'upright');
        right(event);
      },
      { at: 'release', forEver: false },
    );
  }
}
