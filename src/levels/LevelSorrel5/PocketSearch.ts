import { almost, display, level, Node, press, right, search, wrong } from '../../level/words.ts';

/** Through a window one sees what somebody carries in pockets and bags. Whatever it frames goes to its place below. */
export class PocketSearch extends level({
  frame: Node,
  girl: Node,
  mask: Node,
  search: Node,
  point: Node,
  moneyArr: [Node],
}) {
  openTouch() {
    const { frame, girl, mask, moneyArr, point } = this;
    press(frame, wrong);
    // There is something in those pockets, but only the window shows it.
    press(girl, almost(this.search));
    const found = () => {
      display(girl, 'glad');
      right(frame, 2);
    };
    search(this.search, mask, moneyArr, frame, found, { glass: point, square: true, fingers: 1 });
  }
}
