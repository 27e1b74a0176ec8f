import { distance, type Point } from '../../engine/geometry.ts';
import { Alarm, decoy, display, level, Node, right, type TouchEvent, tap, went, wrong } from '../../level/words.ts';

/** So many pushes bring his nose far enough from the screen, each by so much. */
const PUSHES = 4;
const PUSH = 30;
/** One pull as long as this is as good as all of them. */
const LONG = 150;

/** He doesn't hear a word, but his chair has castors. */
export class LevelSorrel13_23 extends level({ desk: Node, boy: Node, checkNode: Node, backrest: Node }) {
  private clickBoyCount = 0;

  openTouch() {
    const { boy } = this;
    const settled = new Alarm();
    let pushedAt: Point | undefined;
    const push = (event: TouchEvent) => {
      pushedAt = event.touch.location;
      const pushes = went(event, 'right') > LONG ? PUSHES - this.clickBoyCount : 1;
      boy.x += PUSH * pushes;
      this.clickBoyCount += pushes;
      if (this.clickBoyCount < PUSHES) {
        display(boy, 'rolling');
        return settled.set(0.6, () => display(boy, 'boy'));
      }
      settled.stop();
      display(boy, 'upright');
      right(event);
    };
    decoy(this.desk);
    // Whoever pulls at him, or at the chair, moves both; and whoever goes on tapping where the chair was means the chair.
    const isPush = (event: TouchEvent) =>
      went(event, 'right') > PUSH || (pushedAt && distance(event.touch.location, pushedAt) < 40);
    tap(boy, event => (isPush(event) ? push(event) : wrong(event)), { at: 'release' });
    tap([this.checkNode, this.backrest], push, { at: 'release' });
  }
}
