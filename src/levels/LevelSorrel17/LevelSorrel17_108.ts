import { ask, display, level, Node, right, TypedAnswer } from '../../level/words.ts';

/** The machine writes the difference of two numbers, and behind it their sum. */
export class LevelSorrel17_108 extends level({ icon: Node, answer: TypedAnswer }) {
  openTouch() {
    ask(this.answer, 410, spot => {
      display(this.icon, 'solved');
      right(spot);
    });
  }
}
