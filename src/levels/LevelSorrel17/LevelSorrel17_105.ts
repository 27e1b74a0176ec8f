import { ask, goTo, level, Node, NumberPad, right } from '../../level/words/sorrel.ts';

/** Eleven bees never sit still; only a picture of them does. */
export class LevelSorrel17_105 extends level({ bees: [Node], pad: NumberPad }) {
  openTouch() {
    const { bees } = this;
    const places = bees.map(bee => bee.position);
    const fly = () => {
      places.sort(() => Math.random() - 0.5);
      for (const [index, bee] of bees.entries()) goTo(bee, places[index], 0.38);
    };
    this.every(0.4, fly);
    ask(this.pad, 11, spot => {
      this.cancel(fly);
      right(spot);
    });
  }
}
