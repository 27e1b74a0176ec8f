import { between, level, Node, pan, press, right, wrong } from '../../level/words.ts';

/** None of these three wears a straw hat. The platform goes on to the left, and there grandma waits. */
export class LevelSorrel5_9 extends level({ layer: Node, girl1: Node, girl2: Node, girl3: Node, girl4: Node }) {
  openTouch() {
    pan(this.layer, { within: between({ xMin: 0, xMax: 300 }) });
    press([this.girl1, this.girl2, this.girl3], wrong);
    press(this.girl4, right);
  }
}
