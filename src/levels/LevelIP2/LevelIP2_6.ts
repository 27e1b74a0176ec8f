import { moveTo } from '../../engine/actions.ts';
import { display, drag, inSight, isSeen, level, Node, right, wrong } from '../../level/words.ts';

/** He is not alone: behind him sits a little one. He only is too heavy for one finger. */
export class LevelIP2_6 extends level({ pig1: Node, pig2: Node }) {
  openTouch() {
    const { pig1, pig2 } = this;
    const { y: snow } = pig1;
    let isCarried = false;
    const meet = () => {
      display(pig1, 'pig1_glad');
      display(pig2, 'pig2_glad');
      // However he was lifted, they end side by side on the snow.
      const side = pig1.x < pig2.x ? -1 : 1;
      pig1.run(moveTo(0.3, 90 * side, snow));
      pig2.run(moveTo(0.3, -160 * side, pig2.y));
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
  }
}
