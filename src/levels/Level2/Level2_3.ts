import { ask, display, level, Node, right, TypedAnswer } from '../../level/words.ts';

/** The bars are letters, so tall that one has to look at them from the lower edge of the phone. */
export class Level2_3 extends level({ cipher: Node, editBox: TypedAnswer }) {
  openTouch() {
    ask(this.editBox, '我好喜欢你', spot => {
      display(this.cipher, 'letter');
      right(spot);
    });
  }
}
