import { level, Node, right, tap, tapDecoy } from '../../level/words.ts';

/** A clown with everything that belongs to a clown, and one finger more. */
export class LevelSorrel17_103 extends level({ ball: Node, circle: Node, clown: Node, hat: Node, mask: Node }) {
  openTouch() {
    const { circle } = this;
    tapDecoy(this.ball, this.clown, this.hat, this.mask);
    tap(circle, () => {
      right(circle);
      circle.opacity = 255;
    });
  }
}
