import { moveBy } from '../../engine/actions.ts';
import { display, dragDecoy, fading, level, Node, press, right, rub, spread, wrong } from '../../level/words.ts';

/** He has copied his love letter and left its source below: a finger rubs that out before she reads it. */
export class LevelSorrel5_298 extends level({
  flower: Node,
  ring: Node,
  girl1: Node,
  girl2: Node,
  girlCheckNode: Node,
  letterCheckNode: Node,
  word: Node,
}) {
  openTouch() {
    const { girl1, girl2, girlCheckNode, letterCheckNode, word } = this;
    dragDecoy(this.flower, this.ring);
    press(girlCheckNode, wrong);
    // Behind her stands her friend, who is curious as well.
    spread(girlCheckNode, () => {
      girl2.active = true;
      girl1.run(moveBy(0.2, 120, 0));
      girl2.run(moveBy(0.2, -120, 0));
    });
    const erase = () => {
      word.active = false;
      display(girl1, 'touched');
      right(letterCheckNode);
    };
    rub(letterCheckNode, 10, erase, { counted: fading(word, 22) });
  }
}
