import { easeIn, moveBy } from '../../engine/actions.ts';
import { decoy, display, drag, level, Node, nothing, onto, right } from '../../level/words.ts';

/** The villain has locked the girl up, and sleeps with the key on his cap. */
export class LevelSorrel17_42 extends level({ door: Node, girl: Node, key: Node, lock: Node }) {
  openTouch() {
    decoy(this.door);
    drag(
      this.key,
      onto(this.lock, this.girl),
      () => {
        this.key.active = false;
        display(this.lock, 'unlock');
        right(this.lock);
        this.lock.run(moveBy(0.4, 6, -84, easeIn));
        display(this.girl, 'free');
        this.door.run(moveBy(0.6, 0, 260, easeIn));
      },
      { miss: nothing },
    );
  }
}
