import {
  boxesMeet,
  display,
  drag,
  goTo,
  lens,
  level,
  Node,
  once,
  onto,
  placeOf,
  press,
  progress,
  right,
  scaled,
  settle,
  vanish,
  wrong,
} from '../../level/words.ts';

/** The fox has locked himself up there, with the key in his own bag. A window sees into it. */
export class LevelSorrel7_58 extends level({
  boy: Node,
  stone1: Node,
  stone2: Node,
  bubble: Node,
  box: Node,
  point: Node,
  girl1: Node,
  mask: Node,
  key: Node,
  lock: Node,
}) {
  openTouch() {
    const { boy, bubble, box, point, girl1, mask, key, lock } = this;
    press([this.stone1, this.stone2, girl1, boy, lock], wrong);
    const takeOut = once(event => {
      progress(event);
      this.node.adopt(key);
      settle(key);
    });
    const isSeen = () => boxesMeet(point.worldBox, scaled(key.worldBox, 0.6));
    lens(box, mask, { glass: point, square: true, moved: event => isSeen() && takeOut(event) });
    drag(
      key,
      // She asks for it, and opens the lock as well.
      onto(lock, boy),
      () => {
        for (const thing of [key, lock, box, mask, bubble]) vanish(thing);
        display(boy, 'glad');
        display(girl1, 'freed');
        right(placeOf(girl1));
        goTo(girl1, { x: girl1.x, y: boy.y + 20 }, 0.4);
      },
      { start: takeOut },
    );
  }
}
