import { ask, between, goTo, Keypad, level, Node, overlap, pull, right } from '../../level/words.ts';

/** Under the stone lies a 13; who can count need not even lift it. */
export class LevelPell6_44 extends level({ icon: Node, stone: Node, keypad: Keypad }) {
  openTouch() {
    pull(this.stone, { within: between({ xMin: -210, xMax: 210, yMin: 40, yMax: 228 }) });
    ask(this.keypad, '13', spot => {
      if (overlap(this.stone, this.icon.children[0])) goTo(this.stone, { x: 180, y: 228 }, 1);
      right(spot, 2);
    });
  }
}
