import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** The button of the ninth floor is missing; but there is a 9 to press in the prompt. */
export class LevelPell8_83 extends level({ title_2: Node, figure: Node }) {
  openTouch() {
    decoy(this.figure);
    tap(this.title_2, event => {
      this.title_2.color = '#ff0000';
      display(this.figure, 'figure_open');
      right(event, 1.55);
    });
  }
}
