import { ask, display, level, Node, right, TypedAnswer } from '../../level/words.ts';

/** What a picture shows is what it counts: another hour, and only one carrot. */
export class LevelSorrel17_82 extends level({ icon: Node, answer: TypedAnswer }) {
  openTouch() {
    ask(this.answer, 16, spot => {
      display(this.icon, 'solved');
      right(spot);
    });
  }
}
