import { type Act, decoy, display, drag, level, Node, right, takenOff, vanish } from '../../level/words.ts';

/** He can't read a word, for nobody has pulled the film off his new glasses. */
export class LevelPell6_1 extends level({ study: Node, glasses: Node }) {
  openTouch() {
    const { study, glasses } = this;
    decoy(study);
    const read: Act = event => {
      vanish(glasses);
      display(study, 'solved');
      right(event, 1.5);
    };
    drag(glasses, takenOff, read);
  }
}
