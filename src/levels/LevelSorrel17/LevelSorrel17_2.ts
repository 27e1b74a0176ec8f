import { display, drag, halfRight, level, Node, right, takenOff, tapDecoy } from '../../level/words.ts';

/** Which of the cows, and of their udders, isn't one. */
const rightIndex = 1;

/** The bull has tied an udder on, to get into the cowshed. */
export class LevelSorrel17_2 extends level({ cowArr: [Node], milkArr: [Node] }) {
  openTouch() {
    const bull = this.cowArr[rightIndex];
    tapDecoy(...this.cowArr);
    drag(
      this.milkArr[rightIndex],
      takenOff,
      () => {
        right(bull);
        display(bull, 'bull');
      },
      { miss: halfRight },
    );
  }
}
