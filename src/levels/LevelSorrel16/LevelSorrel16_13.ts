import { display, level, Node, right, tapDecoy, wipe } from '../../level/words.ts';

/** The cat has eaten the fish, so there is one word too many in the sand. */
export class LevelSorrel16_13 extends level({ catFish: Node, equation: Node, cat: Node, fish: Node }) {
  openTouch() {
    const { catFish, fish } = this;
    tapDecoy(catFish, this.equation, this.cat);
    wipe(fish, () => {
      display(catFish, 'sated');
      right(fish);
    });
  }
}
