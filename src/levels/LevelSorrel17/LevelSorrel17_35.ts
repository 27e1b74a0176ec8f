import { ask, between, goTo, level, Node, NumberPad, pull, right } from '../../level/words.ts';

/** Five snails sit in the rain, and three on a leaf, where the screen ends. */
export class LevelSorrel17_35 extends level({ leaf: Node, pad: NumberPad }) {
  openTouch() {
    const { leaf } = this;
    pull(leaf, { within: between({ yMin: Number.NEGATIVE_INFINITY, yMax: Number.POSITIVE_INFINITY }) });
    ask(this.pad, 8, spot => {
      right(spot);
      goTo(leaf, { x: -54, y: leaf.y }, 0.1);
    });
  }
}
