import { ask, level, right, TypedAnswer } from '../../level/words.ts';

/** Read aloud, a dragon, a bee, an orange and an elephant are a good wish for a wedding. */
export class LevelPell1_22 extends level({ editText: TypedAnswer }) {
  openTouch() {
    ask(this.editText, '龙凤呈祥', spot => right(spot, 1.55));
  }
}
