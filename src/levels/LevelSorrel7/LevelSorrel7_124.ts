import { call, moveTo, sequence, wait } from '../../engine/actions.ts';
import {
  display,
  drag,
  goHome,
  goTo,
  inTurn,
  level,
  Node,
  onto,
  overlap,
  press,
  pull,
  right,
  tap,
  wrong,
} from '../../level/words.ts';

/** The magician can't make anybody fly without his bird's mask. */
export class LevelSorrel7_124 extends level({
  bird: Node,
  birdHead: Node,
  figure: Node,
  figureFace: Node,
  flashlight1: Node,
  flashlight2: Node,
  magic: Node,
}) {
  openTouch() {
    const { bird, birdHead, figure, figureFace, flashlight1, flashlight2, magic } = this;
    press([figure, bird], wrong);
    // By the light one sees how shy he is without it.
    const look = () => (figureFace.active = flashlight2.active && overlap(flashlight2, figureFace.worldBox));
    const switchOn = () => {
      flashlight2.active = true;
      look();
    };
    pull(flashlight1, { moved: look });
    tap(flashlight1, inTurn(wrong, switchOn));
    const conjure = () => {
      goHome(flashlight1);
      goTo(birdHead, figureFace, 0);
      figureFace.active = false;
      magic.active = true;
      bird.run(
        sequence(
          wait(0.7),
          call(() => display(bird, 'bird2')),
          moveTo(1, bird.x, 200),
        ),
      );
      right(this.node, 2);
    };
    drag(birdHead, onto(figure), conjure);
  }
}
