import { ask, display, drag, level, Node, NumberPad, nothing, overlap, right } from '../../level/words.ts';

/** Three panes of glass make more squares than three, until they lie apart. */
export class LevelSorrel17_49 extends level({ square: Node, square1: Node, square2: Node, pad: NumberPad }) {
  openTouch() {
    const { square, square1, square2, pad } = this;
    const panes = [square, square1, square2];
    const isFree = (pane: Node) => !panes.some(other => other !== pane && overlap(pane, other));
    drag([square1, square2], isFree, nothing, { tap: nothing, miss: nothing });
    ask(
      pad,
      entry => entry === '3' && panes.every(isFree),
      spot => {
        display(square1, 'one');
        display(square, 'two');
        display(square2, 'three');
        right(spot);
      },
    );
  }
}
