import { animate, display, hold, level, listen, Node, right, tapDecoy } from '../../level/words.ts';

/** One flower, another each time, licks its lips. It bites whoever leaves a finger there. */
export class LevelSorrel16_2 extends level({ flowerArr: [Node] }) {
  openTouch() {
    const { flowerArr } = this;
    const hungry = flowerArr[Math.floor(Math.random() * flowerArr.length)];
    const lick = () => animate(hungry, ['lick1', 'lick2', 'lick1', 'flower1'], 0.8);
    this.every(2.5, lick);
    tapDecoy(...flowerArr.filter(flower => flower !== hungry));
    hold(hungry, 1.3, () => {
      this.cancel(lick);
      display(hungry, 'flower2');
      right(hungry);
    });
    listen(hungry, { start: lick });
  }
}
