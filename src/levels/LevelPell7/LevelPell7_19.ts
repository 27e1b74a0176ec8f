import { display, dragDecoy, gripTogether, level, Node, right, vanishInto } from '../../level/words.ts';

/** An egg is no dish, nor is a tomato. Ordered at once, they are the best-loved one of all. */
export class LevelPell7_19 extends level({ bowl: Node, egg: Node, tomato: Node, cook: Node }) {
  openTouch() {
    const { bowl, egg, tomato } = this;
    gripTogether([egg, tomato], () => {
      right(tomato, 1.55);
      for (const food of [egg, tomato]) vanishInto(food, bowl);
      display(bowl, 'dish');
      display(this.cook, 'proud');
    });
    // This comes second, so that one of them alone is half right.
    dragDecoy(bowl, egg, tomato);
  }
}
