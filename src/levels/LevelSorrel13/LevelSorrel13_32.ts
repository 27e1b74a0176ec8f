import {
  between,
  carrying,
  display,
  drag,
  dragDecoy,
  goHome,
  goTo,
  level,
  listen,
  Node,
  overlap,
  right,
  settleAt,
  tap,
  whilePlaying,
  wrong,
  wrongTap,
} from '../../level/words.ts';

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
    const { house, boyNode, boy3_1, boy3_2, footNode } = this;
    const { x, y } = boyNode;
    tap(house, wrong);
    dragDecoy(this.boy1, this.boy2);

    const fits = () => boy3_2.y >= ENOUGH && overlap(boyNode, house);
    const enter = () => {
      goTo(boyNode, { x: house.x, y: house.y - LEGS });
      display(boy3_1, 'glad');
      right(house);
    };
    drag(boyNode, fits, enter, { miss: wrongTap });

    const drawIn = carrying([boy3_2], { along: 'y', within: between({ yMin: 0, yMax: LEGS }) });
    const sitDown = () => {
      settleAt(boyNode, { x, y: y - boy3_2.y });
      goHome(boyNode);
    };
    listen(footNode, { move: whilePlaying(drawIn), release: whilePlaying(sitDown) });
  }
}
