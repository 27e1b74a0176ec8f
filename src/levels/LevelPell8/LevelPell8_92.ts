import { ask, display, level, Node, NumberPad, right } from '../../level/words.ts';

/** A scoop is 2, a glass 3, a stick 4; and the last line has fewer scoops and sticks than those above. */
export class LevelPell8_92 extends level({ equation: Node, textNum: NumberPad }) {
  openTouch() {
    ask(this.textNum, 16, spot => {
      display(this.equation, 'equation_2');
      right(spot, 1.55);
    });
  }
}
