import { ask, level, Node, NumberPad, right } from '../../level/words.ts';

/** Two are printed on each card, and the white between its diamonds is a third one. */
export class LevelPell1_18 extends level({ eights: [Node], pad: NumberPad }) {
  openTouch() {
    ask(this.pad, 12, spot => {
      for (const eight of this.eights) eight.active = true;
      right(spot, 1.55);
    });
  }
}
