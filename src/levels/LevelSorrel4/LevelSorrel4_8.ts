import {
  display,
  drag,
  dragDecoy,
  goHome,
  level,
  Node,
  nothing,
  onto,
  press,
  right,
  stayAt,
  wrong,
} from '../../level/words.ts';

/** Her shirt is dripping wet, which no picture frame can bear. The word is dry. */
export class LevelSorrel4_8 extends level({ frame: Node, girl: Node, shirt: Node, textNode_2: Node }) {
  openTouch() {
    const { frame, girl, textNode_2 } = this;
    press(girl, wrong);
    dragDecoy(this.shirt);
    const hangUp = () => {
      goHome(frame, 0);
      stayAt(textNode_2, frame);
      display(girl, 'glad');
      right(frame);
    };
    drag(textNode_2, onto(frame), hangUp, { tap: hangUp, miss: nothing });
    // The frame may also come to the word.
    drag(frame, onto(textNode_2), hangUp);
  }
}
