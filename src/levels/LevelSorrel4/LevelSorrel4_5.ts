import { fadeOut, moveBy, sequence } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  level,
  Node,
  nothing,
  press,
  right,
  rub,
  takenOff,
  vanish,
  wrong,
} from '../../level/words.ts';

/** What weighs so much is the snow on her coat. */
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
    const lighten = () => {
      display(girl, 'light');
      vanish(shirt, 0.6);
      Text.opacity = 255;
      Text.run(sequence(moveBy(1, 0, 80), fadeOut(0.3)));
      right(girl);
    };
    drag(shirt, takenOff, lighten);
    // Rubbed off, the snow is gone as well.
    rub(shirt, 8, lighten, { tap: nothing });
  }
}
