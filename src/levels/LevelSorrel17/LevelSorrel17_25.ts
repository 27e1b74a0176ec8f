import { display, level, Node, right, wipe } from '../../level/words.ts';

/** The prize is printed inside the cap, under a silver coating. */
export class LevelSorrel17_25 extends level({ bar: Node, cap2: Node }) {
  openTouch() {
    const { bar, cap2 } = this;
    const won = () => {
      right(cap2);
      display(bar, 'another');
    };
    wipe(cap2, won);
  }
}
