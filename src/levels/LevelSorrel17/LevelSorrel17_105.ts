import { ask, goTo, level, Node, NumberPad, right } from '../../level/words.ts';

/** Six of them above the other five. */
const inLine = (index: number) =>
  index < 6 ? { x: -225 + 90 * index, y: 200 } : { x: -180 + 90 * (index - 6), y: 100 };

/** With more places than bees, no landing looks like the last one. */
const SPARE = [
  { x: -120, y: 20 },
  { x: 0, y: 30 },
  { x: 120, y: 20 },
  { x: -100, y: -90 },
  { x: 0, y: -80 },
  { x: 100, y: -90 },
];

/** Eleven bees never sit still; only a picture of them does. */
export class LevelSorrel17_105 extends level({ bees: [Node], pad: NumberPad }) {
  openTouch() {
    const { bees } = this;
    const places = [...bees.map(bee => bee.position), ...SPARE];
    const fly = () => {
      places.sort(() => Math.random() - 0.5);
      for (const [index, bee] of bees.entries()) goTo(bee, places[index], 0.1);
    };
    this.every(0.4, fly);
    ask(this.pad, 11, spot => {
      this.cancel(fly);
      for (const [index, bee] of bees.entries()) goTo(bee, inLine(index), 0.4);
      right(spot);
    });
  }
}
