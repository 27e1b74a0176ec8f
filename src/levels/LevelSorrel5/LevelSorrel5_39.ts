import { display, drag, dragDecoy, level, Node, overlap, press, pushUp, right, wrong } from '../../level/words.ts';

/** So far his legs can be pushed up. */
const LEGS = 80;

/** The door is low. Of three robots one has legs like a telescope. */
export class LevelSorrel5_39 extends level({
  house: Node,
  boy1: Node,
  boy2: Node,
  boy3_2: Node,
  shadow: Node,
  heart: Node,
  boyNode: Node,
  footNode: Node,
}) {
  openTouch() {
    const { house, boy3_2, shadow, heart, boyNode } = this;
    const fits = () => boy3_2.y >= 70 && overlap(boyNode, house);
    const goIn = () => {
      boyNode.active = false;
      heart.active = true;
      display(shadow, 'shadow2');
      right(house, 2.2);
    };
    drag(boyNode, fits, goIn, pushUp(boyNode, boy3_2, this.footNode, LEGS));
    dragDecoy(this.boy1, this.boy2);
    press(house, wrong);
  }
}
