import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** A dark tile in the sun and a light one in the shade have the very same colour. */
export class LevelPell8_61 extends level({ picture: Node, rightAnswer: Node, errorAnswers: Node }) {
  openTouch() {
    decoy(...this.errorAnswers.children);
    tap(this.rightAnswer.children[0], event => {
      display(this.picture, 'proof');
      right(event);
    });
  }
}
