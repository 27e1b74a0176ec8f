import { display, level, Node, right, tapDecoy, wipe } from '../../level/words.ts';

/** Only one of the tigers has its mark from a paint pot, and the rain has begun to tell. */
export class LevelSorrel16_16 extends level({ tigerArr: [Node], textArr: [Node], checkNodeArr: [Node] }) {
  openTouch() {
    const rightIndex = 2;
    const fake = this.tigerArr[rightIndex];
    tapDecoy(...this.tigerArr);
    const unmask = () => {
      for (const tiger of this.tigerArr) display(tiger, tiger === fake ? 'unmasked' : 'stunned');
      right(fake);
    };
    wipe(this.textArr[rightIndex], unmask, { by: this.checkNodeArr[rightIndex] });
  }
}
