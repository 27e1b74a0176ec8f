import { ask, display, level, Node, right, TypedAnswer } from '../../level/words.ts';

/** Three and four are missing: "three lost and four dropped". */
export class LevelSorrel17_352 extends level({ paper: Node, answer: TypedAnswer }) {
  openTouch() {
    ask(this.answer, '丢三落四', spot => {
      display(this.paper, 'found');
      right(spot);
    });
  }
}
