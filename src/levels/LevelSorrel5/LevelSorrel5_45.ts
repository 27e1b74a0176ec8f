import { moveBy } from '../../engine/actions.ts';
import { display, dragDecoy, level, Node, right, swipe } from '../../level/words.ts';

/** The curtain rolls up like a blind, and the heroine stands on the stage. */
export class LevelSorrel5_45 extends level({
  girl: Node,
  curtain: Node,
  shadow: Node,
  bat: Node,
  egg: Node,
  stick: Node,
}) {
  openTouch() {
    const { girl, curtain, shadow } = this;
    const raise = () => {
      shadow.active = false;
      curtain.run(moveBy(0.5, 0, 800));
      display(girl, 'bow');
      right(girl);
    };
    swipe(curtain, 'up', raise, { distance: 100, at: 'move' });
    dragDecoy(this.bat, this.egg, this.stick);
  }
}
