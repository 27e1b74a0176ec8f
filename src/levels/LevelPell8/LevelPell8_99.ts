import { ask, decoy, display, level, Node, right, TypedAnswer } from '../../level/words.ts';

/** A magnifying glass makes lines longer, but no angle wider. */
export class LevelPell8_99 extends level({ magnifying_glass: Node, textNum: TypedAnswer }) {
  openTouch() {
    decoy(this.magnifying_glass);
    ask(this.textNum, 30, spot => {
      display(this.magnifying_glass, 'magnifying_glass_2');
      right(spot, 1.55);
    });
  }
}
