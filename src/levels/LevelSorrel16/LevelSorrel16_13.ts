import { display, level, Node, right, tapDecoy, wipe } from '../../level/words.ts';

/** The cat has eaten the fish, so there is one word too many in the sand. */
export class LevelSorrel16_13 extends level({ catFish: Node, equation: Node, cat: Node, fish: Node }) {
  openTouch() {
    tapDecoy(this.catFish, this.equation, this.cat);
    wipe(this.fish, () => {
      display(this.catFish, 'sated');
      right(this.fish);
    });
  }
}
