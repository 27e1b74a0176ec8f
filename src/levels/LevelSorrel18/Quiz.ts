import { Choice, display, forAWhile, level, Node, right, tap, wrong } from '../../level/words.ts';

/** So many seconds wrong answers stay to be seen, unless somebody goes on sooner. */
const FROWN = 0.4;

/** Some questions with several answers each, which are all handed in together. */
export class Quiz extends level({ btArr: [Node], btOK: Node }) {
  /** The right answers are counted from 0, through all questions. Whoever asks may look as the player deserves it. */
  quiz(perQuestion: number, answers: number[], look = (_mood: 'calm' | 'glad' | 'cross') => {}) {
    const { btArr, btOK } = this;
    const choice = new Choice(btArr, {
      perQuestion,
      show: (circle, isChosen) => display(circle, isChosen ? 'circle2' : 'circle1'),
    });
    for (const circle of btArr) {
      const choose = () => {
        look('calm');
        choice.flip(circle);
      };
      tap(circle.children[0], choose, { at: 'start' });
    }
    const clear = () => choice.clear();
    tap(
      btOK,
      event => {
        if (choice.is(...answers)) {
          look('glad');
          return right(event);
        }
        wrong(event);
        forAWhile(FROWN, [], () => look('cross'), clear);
      },
      { at: 'start' },
    );
  }
}
