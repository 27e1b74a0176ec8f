import {
  type Act,
  almost,
  decoy,
  display,
  drag,
  dragDecoy,
  inJest,
  level,
  Node,
  onto,
  right,
  wrong,
} from '../../level/words.ts';

/** Only what is written fits through the slot: the word "I". */
export class LevelPell6_26 extends level({ box: Node, boy: Node, text1: Node, text2: Node }) {
  openTouch() {
    const { box, boy, text1, text2 } = this;
    decoy(box);
    dragDecoy(text1);
    drag(boy, inJest(onto(box)), event => {
      boy.moveTo(box.x, box.y + 180);
      wrong(event);
    });
    const post: Act = event => {
      text2.active = false;
      display(box, 'full');
      display(boy, 'glad');
      right(event, 1.5);
    };
    drag(text2, onto(box), post, { tap: almost(text2) });
  }
}
