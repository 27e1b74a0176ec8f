import { jumpBy, moveTo } from '../../engine/actions.ts';
import { display, drag, inSight, isSeen, level, Node, nothing, right, wrong } from '../../level/words.ts';

/** He is not alone: behind him sits a little one. He only is too heavy for one finger. */
export class LevelIP2_6 extends level({ pig1: Node, pig2: Node }) {
  openTouch() {
    const { pig1, pig2 } = this;
    const [snow, behind] = [pig1.y, pig2.y];
    let isCarried = false;
    const meet = () => {
      display(pig1, 'pig1_glad');
      display(pig2, 'pig2_glad');
      // However they were lifted, they end side by side on the snow.
      const side = pig1.x < pig2.x ? -1 : 1;
      pig1.run(moveTo(0.3, 90 * side, snow));
      pig2.run(moveTo(0.3, -160 * side, behind));
      right(pig2);
    };
    drag(pig1, () => isSeen(pig2, pig1), meet, {
      ...inSight,
      fingers: 2,
      back: 'never',
      start: () => {
        isCarried = false;
      },
      moved: () => {
        isCarried = true;
      },
      // Two fingers that have not come far enough are on the right way.
      miss: event => isCarried || wrong(event),
    });
    // The little one is light. A tap on its ear makes it stir.
    const stir = () => pig2.running() || pig2.run(jumpBy(0.3, 0, 0, 24));
    drag(pig2, () => isSeen(pig2, pig1), meet, { ...inSight, tap: stir, miss: nothing });
  }
}
