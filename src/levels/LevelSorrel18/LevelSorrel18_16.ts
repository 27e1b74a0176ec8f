import { display, level, Node, press, right, wrong } from '../../level/words.ts';

/** The grape looks largest, for it lies under a lens. */
export class LevelSorrel18_16 extends level({ apple: Node, banana: Node, grape: Node, pear: Node }) {
  openTouch() {
    press([this.apple, this.banana, this.pear], wrong);
    press(this.grape, event => {
      display(this.grape, 'small');
      right(event);
    });
  }
}
