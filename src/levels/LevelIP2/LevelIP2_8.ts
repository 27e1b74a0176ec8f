import { fadeOut } from '../../engine/actions.ts';
import { display, fading, level, Node, press, right, rub, wrong } from '../../level/words.ts';

/** Her mother sees a panda, and it is only paint. */
export class LevelIP2_8 extends level({ pig: Node, face: Node, mother: Node }) {
  openTouch() {
    const { pig, face, mother } = this;
    press(mother, wrong);
    const show = () => {
      face.run(fadeOut(0.1));
      display(mother, 'mother_glad');
      right(pig);
    };
    rub(pig, 10, show, { counted: fading(face, 20) });
  }
}
