import { moveBy } from '../../engine/actions.ts';
import { display, drag, level, Node, onto, press, right, vanish, wrong } from '../../level/words.ts';

/** The key to her cage is with him who watches it. */
export class LevelIP1_14 extends level({ cage1: Node, girl: Node, cage2: Node, lock: Node, boy: Node, key: Node }) {
  /** Her way out, to where she has ground under her feet. */
  protected readonly way = { x: 145, y: -35 };

  openTouch() {
    const { cage1, girl, cage2, lock, boy, key } = this;
    press([cage1, girl, cage2, boy], wrong);
    // Whoever holds it to her or to the bars means the lock.
    drag(key, onto(lock, girl, cage2), () => {
      vanish(key);
      display(lock, 'lock2');
      display(cage2, 'cage_open');
      display(girl, 'girl_glad');
      lock.run(moveBy(0.3, 20, -90));
      // Through the door she comes in front of the bars.
      girl.depth = 1;
      girl.run(moveBy(0.6, this.way.x, this.way.y));
      right(lock);
    });
  }
}
