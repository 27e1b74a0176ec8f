import { display, isUpon, level, listen, Node, right, tapDecoy, vanish, wiping } from '../../level/words.ts';

/** The cat has eaten the fish, so there is one word too many in the sand. */
export class LevelSorrel16_13 extends level({ catFish: Node, equation: Node, cat: Node, fish: Node }) {
  openTouch() {
    const { catFish, cat, fish } = this;
    tapDecoy(catFish, this.equation, cat, fish);
    const erase = wiping(fish, () => {
      vanish(fish, 0.3);
      display(catFish, 'sated');
      right(fish);
    });
    // Some begin at the edge of the word beside it.
    for (const word of [cat, fish]) listen(word, { move: event => isUpon(event.touch, fish) && erase(event) });
  }
}
