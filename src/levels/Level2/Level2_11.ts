import {
  boxesMeet,
  display,
  drag,
  dragDecoy,
  goTo,
  inSight,
  level,
  loose,
  Node,
  nothing,
  press,
  right,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** There are six gems and there will be six. But the numbers of the prompt can trade places. */
export class Level2_11 extends level({ diamond: [Node], glove: Node, label: Node, label1: Node, keeper: Node }) {
  openTouch() {
    const { diamond, glove, label, label1, keeper } = this;
    loose(diamond, inSight);
    dragDecoy(glove);
    press(keeper, wrong);
    const [first, second] = [label.position, label1.position];
    const swap = (event: TouchEvent) => {
      goTo(label, second);
      goTo(label1, first);
      display(keeper, 'glad');
      right(event);
    };
    // By their boxes, for digits are narrow.
    drag([label, label1], () => boxesMeet(label, label1), swap, { tap: nothing, miss: nothing });
  }
}
