import {
  display,
  drag,
  dragDecoy,
  goHome,
  hold,
  level,
  Node,
  onto,
  press,
  right,
  vibrate,
  wrong,
} from '../../level/words.ts';

/** Whoever looks at her is the player, so a finger has to hide her. */
export class LevelSorrel4_2 extends level({ bikini: Node, bathtub: Node, girl: Node, shampoo: Node }) {
  openTouch() {
    const { girl, shampoo } = this;
    press(this.bathtub, wrong);
    dragDecoy(this.bikini);
    drag(shampoo, onto(girl), event => {
      display(girl, 'girl2');
      goHome(shampoo);
      wrong(event);
    });
    hold(girl, 1.5, event => {
      display(girl, 'hidden');
      vibrate();
      right(event, 0.01);
    });
  }
}
