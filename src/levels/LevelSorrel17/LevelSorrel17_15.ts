import { ask, display, level, Node, right, TypedAnswer } from '../../level/words.ts';

/** They played at the same time, not one after the other. */
export class LevelSorrel17_15 extends level({ players: Node, answer: TypedAnswer }) {
  openTouch() {
    ask(this.answer, 45, spot => {
      display(this.players, 'glad');
      right(spot);
    });
  }
}
