import { display, level, Node } from '../../level/words.ts';
import { Quiz } from './Quiz.ts';

/** Three questions of hers, each with one answer that ends well. */
export class LevelSorrel18_8 extends level({ girl: Node }, Quiz) {
  openTouch() {
    this.quiz(2, [1, 2, 5], mood => display(this.girl, mood));
  }
}
