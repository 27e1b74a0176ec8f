import {
  display,
  drag,
  dragDecoy,
  goHome,
  hold,
  inJest,
  level,
  liesOnFace,
  Node,
  onto,
  press,
  right,
  type Spot,
  tilt,
  vibrate,
  wrong,
} from '../../level/words.ts';

/** Whoever looks at her is the player, so a finger has to hide her, or the table on which the phone lies. */
export class LevelSorrel4_2 extends level({ bikini: Node, bathtub: Node, girl: Node, shampoo: Node }) {
  openTouch() {
    const { girl, shampoo } = this;
    press(this.bathtub, wrong);
    dragDecoy(this.bikini);
    drag(shampoo, inJest(onto(girl)), event => {
      display(girl, 'girl2');
      goHome(shampoo);
      wrong(event);
    });
    const hide = (spot: Spot) => {
      display(girl, 'hidden');
      // They are in front of the tub.
      girl.place = -1;
      vibrate();
      right(spot, 0.01);
    };
    hold(girl, 1.5, hide);
    tilt(liesOnFace, () => hide(girl));
  }
}
