import { ask, display, Keypad, level, Node, right } from '../../level/words.ts';

/** Eight shadows tell in which order the letters of the puppets' things come, and so does their word. */
export class LevelSorrel16_15 extends level({ icon: Node, keypad: Keypad }) {
  openTouch() {
    ask(this.keypad, 'SHADOWER', () => {
      display(this.icon, 'open');
      right(this.icon);
    });
  }
}
