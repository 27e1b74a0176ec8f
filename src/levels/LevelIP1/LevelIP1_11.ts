import { call, fadeOut, jumpBy, moveBy, moveTo, sequence, wait } from '../../engine/actions.ts';
import {
  decoy,
  display,
  fading,
  forAWhile,
  level,
  Node,
  press,
  right,
  rub,
  swipe,
  tap,
  wrong,
} from '../../level/words.ts';

/** His way to the edge, and his pace in pixels a second. */
const WAY = 200;
const PACE = 300;
/** So near he takes her along. */
const ARM = 65;

/** He leads her towards a cliff, for on the sign somebody has written a "no" before the danger. Without it she goes home. */
export class LevelIP1_11 extends level({
  mountain: Node,
  boy: Node,
  girl: Node,
  text2: Node,
  box: Node,
  bubble: Node,
  textCheckNode: Node,
}) {
  openTouch() {
    const { mountain, boy, girl, text2, box, bubble, textCheckNode } = this;
    decoy(mountain);
    press([girl, box], wrong);

    const fall = sequence(
      call(() => {
        display(boy, 'boy3');
        display(girl, 'girl2');
        bubble.active = true;
      }),
      jumpBy(0.7, 200, -700, 50),
      call(() => wrong(boy)),
    );
    const walk = () =>
      forAWhile(WAY / PACE + 1.1, [boy, girl, bubble], () => {
        const alone = girl.x - boy.x - ARM;
        display(boy, 'boy2');
        boy.run(moveBy(WAY / PACE, WAY, 0));
        girl.run(sequence(wait(alone / PACE), moveBy((WAY - alone) / PACE, WAY - alone, 0), fall));
      });
    tap(boy, walk, { at: 'release', still: false });

    const warn = () => {
      text2.run(fadeOut(0.2));
      right(box);
      display(boy, 'boy3');
      display(girl, 'girl3');
      girl.run(moveTo(0.8, -(this.node.width + girl.width) / 2, girl.y));
    };
    rub(textCheckNode, 10, warn, { counted: fading(text2, 20) });
    // Whoever pulls the word off the board has got rid of it as well.
    swipe(textCheckNode, ['left', 'right', 'up', 'down'], warn, { distance: 100 });
  }
}
