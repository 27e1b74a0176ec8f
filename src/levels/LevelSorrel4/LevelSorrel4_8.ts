import {
  display,
  drag,
  dragDecoy,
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
    press([girl, frame], wrong);
    dragDecoy(this.shirt);
    const hangUp = () => {
      stayAt(textNode_2, frame);
      display(girl, 'glad');
      right(frame);
    };
    drag(textNode_2, onto(frame), hangUp, { tap: nothing, miss: nothing });
  }
}
