import { Choice, display, forAWhile, level, Node, right, tap, wrong } from '../../level/words.ts';

/** Seconds for which she looks at wrong answers before they have to be given anew. */
const FROWN = 0.4;

/** Three questions of hers, each with one answer that ends well. */
export class LevelSorrel18_8 extends level({ girl: Node, btArr: [Node], btOK: Node }) {
  openTouch() {
    const { girl, btArr, btOK } = this;
    const answers = new Choice(btArr, {
      perQuestion: 2,
      show: (circle, isChosen) => display(circle, isChosen ? 'circle2' : 'circle1'),
    });

    for (const circle of btArr) {
      const choose = () => {
        display(girl, 'girl');
        answers.flip(circle);
      };
      tap(circle.children[0], choose, { at: 'start' });
    }
    tap(
      btOK,
      event => {
        if (answers.is(1, 2, 5)) {
          display(girl, 'glad');
          return right(event);
        }
        forAWhile(FROWN, () => {
          wrong(event);
          display(girl, 'cross');
          return () => answers.clear();
        });
      },
      { at: 'start' },
    );
  }
}
