import { display, drag, goTo, level, Node, nothing, overlap, right, tap } from '../../level/words.ts';

/** There is always one window that stays bright, but the prompt has a word for it. */
export class LevelSorrel13_25 extends level({ targetTitle: Node, boxNodeArr: [Node] }) {
  private lit?: Node;

  openTouch() {
    const { boxNodeArr, targetTitle } = this;
    tap(
      boxNodeArr,
      ({ current }) => {
        this.lit = current;
        for (const box of boxNodeArr) display(box, box === current ? 'boxWhite' : 'boxBlack');
      },
      { at: 'start' },
    );
    const onLit = (word: Node) => this.lit && overlap(word, this.lit) && this.lit;
    const darken = (_: unknown, box: Node) => {
      this.node.adopt(targetTitle);
      goTo(targetTitle, box);
      display(box, 'boxBlack');
      right(this.node);
    };
    // As long as all are lit, it darkens only what it is just passing.
    const pass = (isThere: boolean) => () => {
      if (this.lit) return;
      for (const box of boxNodeArr) display(box, isThere && overlap(targetTitle, box) ? 'boxBlack' : 'boxWhite');
    };
    drag(targetTitle, onLit, darken, { tap: nothing, moved: pass(true), miss: pass(false) });
  }
}
