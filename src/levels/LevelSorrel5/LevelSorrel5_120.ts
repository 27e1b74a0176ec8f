import { moveTo } from '../../engine/actions.ts';
import {
  between,
  display,
  drag,
  dragDecoy,
  level,
  Node,
  onto,
  press,
  right,
  tap,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** A dog has him cornered. A rope from the wall lifts him out, and the dog runs from a ghost behind the sliding gate. */
export class LevelSorrel5_120 extends level({
  bg: Node,
  stone: Node,
  dog: Node,
  boy: Node,
  otherBoy: Node,
  rope1: Node,
  rope2: Node,
  ghost: Node,
}) {
  openTouch() {
    const { bg, dog, boy, otherBoy, rope1, rope2, ghost } = this;
    dragDecoy(this.stone);
    press([boy, otherBoy, dog, ghost], wrong);
    drag(rope1, onto(otherBoy), () => {
      rope1.active = false;
      rope2.active = true;
      display(boy, 'boy2');
      // Whoever taps the two at its ends wants them to pull.
      unlisten(boy);
      unlisten(otherBoy);
      tap([boy, otherBoy], lift, pulling);
    });
    // He hangs on its end.
    const lift = () => {
      if (rope2.scaleY <= 0.5) return;
      rope2.scaleY -= 0.25;
      boy.y += 0.25 * rope2.height;
      if (rope2.scaleY > 0.5) return;
      display(otherBoy, 'relieved');
      right(boy);
    };
    const pulling = { at: 'release', still: false } as const;
    tap(rope2, lift, pulling);

    const scare = () => {
      // He may hang on the rope by now.
      if (!rope2.active) display(boy, 'boy3');
      display(otherBoy, 'relieved');
      dog.run(moveTo(0.4, 430, dog.y));
      right(this.node);
    };
    // Half of the ghost is enough for the dog.
    const isSeen = () => bg.x - bg.width / 2 > ghost.x;
    drag(bg, isSeen, scare, {
      fingers: 2,
      along: 'x',
      within: between({ xMax: 0 }),
      back: 'never',
    });
  }
}
