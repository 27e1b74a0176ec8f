import { display, displayFor, drag, goTo, level, Node, nothing, overlap, right, tap } from '../../level/words.ts';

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
    const isOn = (box: Node) => overlap(targetTitle, box);
    // As long as all are lit, it darkens only what it is just passing, …
    const pass = () => {
      if (!this.lit) for (const box of boxNodeArr) display(box, isOn(box) ? 'boxBlack' : 'boxWhite');
    };
    // … and where it is let go, all flicker: it can't darken so many at once.
    const flicker = () => {
      if (this.lit) return;
      const isThere = boxNodeArr.some(isOn);
      for (const box of boxNodeArr) {
        display(box, 'boxWhite');
        if (isThere) displayFor(0.3, box, 'boxBlack');
      }
    };
    drag(targetTitle, onLit, darken, { tap: nothing, moved: pass, miss: flicker });
  }
}
