import { between, level, Node, nothing, pan, press, right, wield, wrong } from '../../level/words.ts';

/** None of these three wears a straw hat. The platform goes on to the left, and there grandma waits. */
export class LevelSorrel5_9 extends level({ layer: Node, girl1: Node, girl2: Node, girl3: Node, girl4: Node }) {
  openTouch() {
    pan(this.layer, { within: between({ xMin: 0, xMax: 300 }) });
    wield([this.girl1, this.girl2, this.girl3], nothing, { back: 'never', tap: wrong, miss: wrong });
    press(this.girl4, right);
  }
}
