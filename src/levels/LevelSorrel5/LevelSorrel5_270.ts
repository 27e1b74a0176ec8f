import { moveBy, scaleTo, together } from '../../engine/actions.ts';
import { decoy, display, fading, knock, level, Node, right, rub, swipe, wrong } from '../../level/words.ts';

/** Her head swims over her homework: somebody has painted her glasses, and that can be rubbed off. */
export class LevelSorrel5_270 extends level({
  boy: Node,
  girl1: Node,
  girl2: Node,
  face: Node,
  pic: Node,
  faceCheckNode: Node,
  bookcheckNode: Node,
}) {
  openTouch() {
    const { boy, girl1, girl2, face, faceCheckNode, pic } = this;
    decoy(boy, girl1, girl2);
    const clearUp = () => {
      face.active = false;
      display(girl1, 'glad');
      display(girl2, 'girl2Glad');
      display(boy, 'boyCaught');
      right(girl1);
    };
    rub(faceCheckNode, 10, clearUp, { counted: fading(face, 25) });
    // Without her glasses she would see no better.
    swipe(faceCheckNode, 'up', wrong, { distance: 200 });
    swipe(faceCheckNode, 'down', wrong, { distance: 200 });
    // In her book she has painted as well.
    knock(this.bookcheckNode, 5, () => pic.run(together(scaleTo(0.4, 1), moveBy(0.4, 0, -200))));
  }
}
