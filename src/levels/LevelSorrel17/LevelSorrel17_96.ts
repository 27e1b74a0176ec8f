import { click, display, drag, level, Node, nothing, onto, right, tap, wrong } from '../../level/words/sorrel.ts';

/** All chests are empty, until somebody puts in the coins that the prompt talks about. */
export class LevelSorrel17_96 extends level({ boxArr: [Node], text2: Node }) {
  openTouch() {
    const { boxArr, text2 } = this;
    tap(boxArr, wrong, { at: 'release' });
    drag(
      text2,
      onto(...boxArr),
      (_, box) => {
        text2.opacity = 0;
        display(box, 'box2');
        right(box);
      },
      { tap: click, miss: nothing },
    );
  }
}
