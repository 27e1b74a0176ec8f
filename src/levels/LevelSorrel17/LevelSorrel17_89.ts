import { easeIn, moveBy } from '../../engine/actions.ts';
import { decoy, display, drag, level, Node, nothing, onto, right } from '../../level/words.ts';

/** The key hangs where nobody looks for one: in the prompt. */
export class LevelSorrel17_89 extends level({
  door: Node,
  girl: Node,
  lock: Node,
  man: Node,
  titleText2: Node,
}) {
  openTouch() {
    const { door, girl, lock, man, titleText2 } = this;
    decoy(door);
    drag(
      titleText2,
      onto(lock, door),
      () => {
        titleText2.opacity = 0;
        titleText2.state.isNotMove = true;
        display(lock, 'unlock');
        right(lock);
        lock.run(moveBy(0.4, 24, -170, easeIn));
        display(door, 'open');
        display(girl, 'free');
        display(man, 'stunned');
      },
      { tap: nothing, miss: nothing },
    );
  }
}
