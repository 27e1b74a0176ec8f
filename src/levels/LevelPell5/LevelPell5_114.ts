import { ask, level, Node, right, TypedAnswer } from '../../level/words.ts';

/** Three can be seen; but two pairs of tiny shoes hang on the line already. */
export class LevelPell5_114 extends level({ role_3: Node, count: TypedAnswer }) {
  openTouch() {
    ask(this.count, 5, spot => {
      this.role_3.active = true;
      right(spot);
    });
  }
}
