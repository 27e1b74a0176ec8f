import { fadeOut, jumpBy, moveTo } from '../../engine/actions.ts';
import {
  decoy,
  display,
  eachFrame,
  fading,
  forAWhile,
  goHome,
  level,
  Node,
  press,
  right,
  rub,
  settle,
  tap,
  undisturbed,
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
    settle(boy, girl);
    decoy(mountain);
    press([girl, box], wrong);

    const stepOver = (over: () => void) =>
      forAWhile(1.1, () => {
        display(boy, 'boy3');
        display(girl, 'girl2');
        bubble.active = true;
        girl.run(jumpBy(0.7, 200, -700, 50));
        this.after(0.7, () => this.gameOver || wrong(boy));
        return () => {
          display(boy, 'boy1');
          display(girl, 'girl1');
          bubble.active = false;
          for (const each of [boy, girl]) goHome(each, 0);
          over();
        };
      });
    const walk = undisturbed((_, over) => {
      display(boy, 'boy2');
      const end = boy.x + WAY;
      const stop = eachFrame(seconds => {
        const step = PACE * seconds;
        if (boy.x + step >= end) {
          stop();
          return stepOver(over);
        }
        boy.x += step;
        if (Math.abs(girl.x - boy.x) <= ARM) girl.x += step;
      });
    });
    tap(boy, walk, { at: 'release', still: false });

    const warn = () => {
      if (bubble.active) {
        // Just in time, though she was over the edge already.
        girl.stop();
        for (const each of [boy, girl]) goHome(each, 0);
        bubble.active = false;
      }
      text2.run(fadeOut(0.2));
      right(box);
      display(boy, 'boy3');
      display(girl, 'girl3');
      girl.run(moveTo(0.8, -(this.node.width + girl.width) / 2, girl.y));
    };
    rub(textCheckNode, 10, warn, { anyWay: true, counted: fading(text2, 20) });
  }
}
