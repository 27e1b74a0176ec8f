import { fadeOut } from '../../engine/actions.ts';
import { display, fading, level, Node, right, rub } from '../../level/words.ts';

/** Flour comes off like any make-up. */
export class LevelIP2_35 extends level({ monkey: Node, makeup: Node, monkeyFace: Node }) {
  openTouch() {
    const { monkey, makeup, monkeyFace } = this;
    const shine = () => {
      makeup.run(fadeOut(0.2));
      display(monkey, 'monkey_glad');
      right(monkeyFace);
    };
    rub(monkeyFace, 10, shine, { counted: fading(makeup, 18) });
  }
}
