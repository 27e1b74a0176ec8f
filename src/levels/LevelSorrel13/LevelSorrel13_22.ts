import { ask, display, level, Node, right, TypedAnswer } from '../../level/words.ts';

/** One wave, and a price cut to three tenths: a Chinese saying for a course with many turns. */
export class LevelSorrel13_22 extends level({ editBox: TypedAnswer, wave: Node }) {
  openTouch() {
    ask(this.editBox, '一波三折', spot => {
      display(this.wave, 'surfed');
      right(spot);
    });
  }
}
