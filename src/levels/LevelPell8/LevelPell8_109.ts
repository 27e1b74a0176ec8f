import { display, dragDecoy, level, Node, nothing, right, type TouchEvent, wipe } from '../../level/words.ts';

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
    wipe(cat_6, purr, { step: 1, rest: 235, tap: nothing });
  }
}
