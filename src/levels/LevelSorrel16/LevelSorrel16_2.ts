import { animate, display, hold, level, listen, Node, right, tapDecoy, wrongTap } from '../../level/words.ts';

/** One flower, another each time, licks its lips. It bites whoever leaves a finger there, or has seen that. */
export class LevelSorrel16_2 extends level({ flowerArr: [Node] }) {
  openTouch() {
    const { flowerArr } = this;
    const hungry = flowerArr[Math.floor(Math.random() * flowerArr.length)];
    const lick = () => animate(hungry, ['lick1', 'lick2', 'lick1', 'flower1'], 0.8);
    let isGivenAway = false;
    const hunger = () => {
      isGivenAway = true;
      lick();
    };
    this.every(2.5, hunger);
    tapDecoy(...flowerArr.filter(flower => flower !== hungry));
    const bite = () => {
      this.cancel(hunger);
      display(hungry, 'flower2');
      right(hungry);
    };
    hold(hungry, 1.3, bite, { tooSoon: event => (isGivenAway ? bite() : wrongTap(event)) });
    listen(hungry, { start: lick });
  }
}
