import { Quiz } from './Quiz.ts';

/** Two riddles about fruit, which one has to say aloud. */
export class LevelSorrel18_22 extends Quiz {
  openTouch() {
    this.quiz(5, [2, 6]);
  }
}
