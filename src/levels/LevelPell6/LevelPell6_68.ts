import { answerCalls, decoy, display, level, Node, overlap, right, wield } from '../../level/words.ts';

/** Two sleepy oxen, and one of them is a bull: the red flag wakes him before it is dropped. */
export class LevelPell6_68 extends level({ ox1: Node, ox2: Node, flag: Node }) {
  openTouch() {
    const { ox1, ox2, flag } = this;
    decoy(ox1, ox2);
    answerCalls(flag, ox2);
    wield(flag, event => {
      if (!overlap(flag.children[0], ox2.children[0])) return;
      display(ox2, 'ox2');
      right(event, 1.5);
    });
  }
}
