import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** Water runs on through every open pipe: the first tub to fill is the one whose pipes are both blocked. */
export class LevelPell7_8 extends level({ cup: Node, errorAnswers: Node, rightAnswer: Node }) {
  openTouch() {
    decoy(...this.errorAnswers.children);
    tap(this.rightAnswer.children[0], event => {
      display(this.cup, 'full');
      right(event);
    });
  }
}
