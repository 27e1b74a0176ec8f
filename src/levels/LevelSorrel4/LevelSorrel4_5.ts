import { fadeOut, moveBy, sequence } from '../../engine/actions.ts';
import { display, drag, dragDecoy, level, Node, press, right, takenOff, vanish, wrong } from '../../level/words.ts';

/** What weighs so much is her coat. */
export class LevelSorrel4_5 extends level({
  ball: Node,
  dumbbell: Node,
  girl: Node,
  shirt: Node,
  yogamat: Node,
  Text: Node,
}) {
  openTouch() {
    const { girl, shirt, Text } = this;
    dragDecoy(this.ball, this.dumbbell);
    press([girl, this.yogamat], wrong);
    drag(shirt, takenOff, () => {
      display(girl, 'light');
      vanish(shirt, 0.6);
      Text.opacity = 255;
      Text.run(sequence(moveBy(1, 0, 80), fadeOut(0.3)));
      right(girl);
    });
  }
}
