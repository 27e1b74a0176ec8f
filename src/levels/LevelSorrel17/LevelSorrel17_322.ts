import { askInVain, level, Node, NumberPad, right, tap } from '../../level/words.ts';

/** Of three hundred sweets nothing is left but a bad tooth, and no number is right. */
export class LevelSorrel17_322 extends level({ circle: Node, pad: NumberPad }) {
  openTouch() {
    askInVain(this.pad);
    tap(this.circle, event => {
      right(event);
      this.circle.opacity = 255;
    });
  }
}
