import { level, Node, press, right, wrong } from '../../level/words.ts';

/** None of the three is called what the prompt says: that name stands nowhere but in the prompt. */
export class LevelSorrel5_123 extends level({ girl1: Node, girl2: Node, girl3: Node, sky: Node, title2: Node }) {
  openTouch() {
    press([this.girl1, this.girl2, this.girl3, this.sky], wrong);
    press(this.title2, event => {
      this.title2.color = '#ff0000';
      right(event);
    });
  }
}
