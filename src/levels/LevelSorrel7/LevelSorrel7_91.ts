import { call, mirror, moveTo, sequence, wait } from '../../engine/actions.ts';
import { display, goTo, level, Node, once, press, right, swipe, wrong } from '../../level/words.ts';

/** Ghosts like the dark. Her cloak hides a dress full of lights. */
export class LevelSorrel7_91 extends level({
  clothe1: Node,
  clothe2: Node,
  girl: Node,
  ghost: Node,
  line: Node,
  spider: Node,
}) {
  openTouch() {
    const { clothe1, clothe2, girl, ghost, line, spider } = this;
    press([spider, ghost], wrong);
    const shine = once(() => {
      clothe1.active = false;
      clothe2.active = true;
      display(girl, 'shining');
      display(ghost, 'ghost2');
      ghost.run(
        sequence(
          wait(0.6),
          mirror(),
          moveTo(0.4, 420, ghost.y),
          call(() => display(girl, 'glad')),
        ),
      );
      right(girl, 2);
    });
    // A cloak comes off any way.
    swipe(girl, ['down', 'left', 'right', 'up'], shine);
    swipe(
      line,
      'down',
      once(() => goTo(spider, line, 1)),
    );
  }
}
