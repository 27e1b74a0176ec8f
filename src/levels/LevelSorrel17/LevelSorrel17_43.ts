import { level, Node, right, tap, wrong } from '../../level/words.ts';

/** Alphabet soup, and all of it E but for one letter. */
export class LevelSorrel17_43 extends level({ circle: Node, letters: Node }) {
  openTouch() {
    tap(this.letters, wrong, { at: 'start' });
    tap(
      this.circle,
      () => {
        right(this.circle);
        this.circle.opacity = 255;
      },
      { at: 'start' },
    );
  }
}
