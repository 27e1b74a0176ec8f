import {
  type Act,
  click,
  decoy,
  display,
  dragDecoy,
  hold,
  level,
  listen,
  Node,
  nothing,
  right,
  rub,
} from '../../level/words.ts';

/** No music wakes the pig, but a finger on its nose does. */
export class LevelSorrel5_164 extends level({ pig: Node, speaker1: Node, speaker2: Node, pigCheckNode: Node }) {
  openTouch() {
    decoy(this.pig);
    dragDecoy(this.speaker1, this.speaker2);
    const breathe = (picture: string) => () => display(this.pig, picture);
    listen(this.pigCheckNode, { start: breathe('breathless'), release: breathe('pig1') });
    const wake: Act = event => {
      click();
      display(this.pig, 'pig2');
      right(event);
    };
    hold(this.pigCheckNode, 1.5, wake);
    // Tickled, it wakes as well.
    rub(this.pigCheckNode, 6, wake, { tap: nothing });
  }
}
