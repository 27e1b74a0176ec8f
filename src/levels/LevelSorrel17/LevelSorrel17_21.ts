import { click, decoy, display, drag, isOut, level, Node, nothing, right } from '../../level/words.ts';

/** None of the answers gets rid of a pushy salesman: out of the picture with him. */
export class LevelSorrel17_21 extends level({ boy: Node, street: Node, btArr: [Node] }) {
  openTouch() {
    const { boy, street, btArr } = this;
    decoy(...btArr);
    // A finger can't leave the screen: pushed over its edge, he goes the rest of the way.
    const isGone = () => isOut(boy, 40, 40);
    const leave = () => {
      boy.active = false;
      display(street, 'sunny');
      click();
      right(this.node);
    };
    drag(boy, isGone, leave, { tap: nothing, miss: nothing, back: 'never' });
  }
}
