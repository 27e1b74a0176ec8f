import { decoy, level, Node, right, tap } from '../../level/words.ts';

/** All sums are right. The only mistake is the word in the prompt. */
export class LevelPell6_66 extends level({ title_1: Node, equation: Node, circle: Node }) {
  openTouch() {
    decoy(this.equation);
    tap(this.title_1, event => {
      this.circle.active = true;
      right(event, 1.5);
    });
  }
}
