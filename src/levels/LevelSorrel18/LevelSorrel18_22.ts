import { Choice, display, forAWhile, level, Node, right, tap, wrong } from '../../level/words.ts';

/** Two riddles about fruit, which one has to say aloud. */
export class LevelSorrel18_22 extends level({ btArr: [Node], btOK: Node }) {
  openTouch() {
    const { btArr, btOK } = this;
    const answers = new Choice(btArr, {
      perQuestion: 5,
      show: (circle, isChosen) => display(circle, isChosen ? 'circle2' : 'circle1'),
    });
    for (const circle of btArr) tap(circle.children[0], () => answers.flip(circle), { at: 'start' });

    const refuse = () => {
      wrong(btOK);
      return () => answers.clear();
    };
    tap(btOK, event => (answers.is(2, 6) ? right(event) : forAWhile(0.4, refuse)), { at: 'start' });
  }
}
