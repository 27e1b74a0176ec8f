import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** Whoever can't be reached, a voice says so, and its first two words sound like a city. */
export class LevelPell8_63 extends level({ role: Node, rightAnswer: Node, errorAnswers: Node }) {
  openTouch() {
    decoy(...this.errorAnswers.children);
    tap(this.rightAnswer.children[0], event => {
      display(this.role, 'unreachable');
      right(event);
    });
  }
}
