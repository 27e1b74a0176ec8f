import { display, level, Node, press, right, tap, wrong } from '../../level/words.ts';

/** The treasure lies right in the middle of the words for "treasure map". */
export class LevelSorrel17_99 extends level({ map: Node, text2: Node }) {
  openTouch() {
    tap(this.map, wrong, { at: 'release' });
    press(this.text2, event => {
      right(event);
      this.text2.color = '#f2604a';
      display(this.map, 'found');
    });
  }
}
