import { ask, display, level, Node, NumberPad, right } from '../../level/words.ts';

/** The sun looks round and the sea rolls, but every line of this picture was drawn with a ruler. */
export class LevelPell8_31 extends level({ picture: Node, textNum: NumberPad }) {
  openTouch() {
    ask(this.textNum, 0, spot => {
      display(this.picture, 'measured');
      right(spot, 1.55);
    });
  }
}
