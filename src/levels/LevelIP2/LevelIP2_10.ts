import { fadeOut } from '../../engine/actions.ts';
import { type Act, fading, isOn, level, Node, press, right, rub, wrong } from '../../level/words.ts';

/** He has no face to go home with: there is mud on it, and the river is as muddy. */
export class LevelIP2_10 extends level({ pig: Node, face: Node, river: Node }) {
  openTouch() {
    const { pig, face, river } = this;
    press(river, wrong);
    const clean = () => {
      face.run(fadeOut(0.1));
      right(pig);
    };
    const wash: Act = event => isOn(event, river) && wrong(event);
    rub(pig, 10, clean, { counted: fading(face, 20), pulled: wash });
  }
}
