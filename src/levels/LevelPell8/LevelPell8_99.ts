import { ask, decoy, level, Node, right, TypedAnswer } from '../../level/words/pell.ts';

/** A magnifying glass makes lines longer, but no angle wider. */
export class LevelPell8_99 extends level({ magnifying_glass: Node, textNum: TypedAnswer }) {
  openTouch() {
    decoy(this.magnifying_glass);
    ask(
      this.textNum,
      entry => Number.parseInt(entry) === 30,
      spot => right(spot, 1.55),
    );
  }
}
