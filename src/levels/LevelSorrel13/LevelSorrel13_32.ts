import { decoy, display, drag, dragDecoy, goTo, level, Node, overlap, pushUp, right } from '../../level/words.ts';

/** So long are his legs, and so much of them has to be in the shell before he fits through the door. */
const [LEGS, ENOUGH] = [105, 94];

/** The door is low, and one of them has come as a tortoise: it can draw in its legs. */
export class LevelSorrel13_32 extends level({
  house: Node,
  boy1: Node,
  boy2: Node,
  boyNode: Node,
  boy3_1: Node,
  boy3_2: Node,
  footNode: Node,
}) {
  openTouch() {
    const { house, boyNode, boy3_1, boy3_2 } = this;
    decoy(house);
    dragDecoy(this.boy1, this.boy2);
    const fits = () => boy3_2.y >= ENOUGH && overlap(boyNode, house);
    const enter = () => {
      goTo(boyNode, { x: house.x, y: house.y - LEGS - 16 });
      display(boy3_1, 'glad');
      right(house);
    };
    drag(boyNode, fits, enter, pushUp(boyNode, boy3_2, this.footNode, LEGS));
  }
}
