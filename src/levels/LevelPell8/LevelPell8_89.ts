import { ask, decoy, display, level, Node, NumberPad, right } from '../../level/words.ts';

/** The equation holds for any X; but the phone says that it has X% left, and shows how much that is. */
export class LevelPell8_89 extends level({ equation: Node, textNum: NumberPad }) {
  openTouch() {
    decoy(this.equation);
    ask(this.textNum, 10, spot => {
      display(this.equation, 'equation_2');
      right(spot, 1.55);
    });
  }
}
