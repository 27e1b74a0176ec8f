import { between, display, level, Node, pan, press, right, wrong } from '../../level/words.ts';

/** The prince's favourite is neither of the two: the hall goes on beyond the edge, and there she waits. */
export class LevelSorrel5_121 extends level({ mainLayer: Node, girl1: Node, girl2: Node, girl3: Node }) {
  openTouch() {
    pan(this.mainLayer, { within: between({ xMin: -360, xMax: 0 }) });
    press([this.girl1, this.girl2], wrong);
    press(this.girl3, event => {
      display(this.girl3, 'chosen');
      right(event);
    });
  }
}
