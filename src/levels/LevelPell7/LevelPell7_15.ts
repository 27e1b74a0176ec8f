import { ask, display, level, Node, NumberPad, right } from '../../level/words.ts';

/** Four shells wait for the bus, but only under one of them there is a tortoise. */
export class LevelPell7_15 extends level({ line: Node, pad: NumberPad }) {
  openTouch() {
    ask(this.pad, 1, spot => {
      display(this.line, 'unveiled');
      right(spot, 1.55);
    });
  }
}
