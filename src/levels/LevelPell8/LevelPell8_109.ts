import { wobble } from '../../engine/actions.ts';
import { display, dragDecoy, level, Node, right, type TouchEvent, wipe } from '../../level/words.ts';

/** Five cats in the toy shop. Only one of them likes to be stroked. */
export class LevelPell8_109 extends level({ cat_6: Node, ball: Node, mouse: Node, shuttlecock: Node }) {
  openTouch() {
    const { cat_6 } = this;
    dragDecoy(this.ball, this.mouse, this.shuttlecock);
    const purr = (event: TouchEvent) => {
      cat_6.opacity = 255;
      display(cat_6, 'cat_5');
      right(event);
    };
    // A mere tap only shows that it is alive.
    wipe(cat_6, purr, { step: 1, rest: 235, tap: () => cat_6.run(wobble(0.4, 7)) });
  }
}
