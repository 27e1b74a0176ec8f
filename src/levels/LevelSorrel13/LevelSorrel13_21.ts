import {
  display,
  drag,
  level,
  Node,
  nothing,
  onto,
  puzzled,
  right,
  stayAt,
  tapDecoy,
  wield,
  wrongTap,
} from '../../level/words.ts';

/** The sun sets in the west, and the line ends there in Lhasa: that name belongs on the sign. */
export class LevelSorrel13_21 extends level({
  compass: Node,
  boy: Node,
  board: Node,
  sun: Node,
  checkNode: Node,
  btArr: [Node],
}) {
  openTouch() {
    const { board, boy, btArr, checkNode } = this;
    const [chengdu, lhasa, yunnan, guangzhou] = btArr;
    tapDecoy(boy, this.sun, board, this.compass);
    // If only the right one came along, that would tell. To try the others costs nothing.
    wield([chengdu, yunnan, guangzhou], nothing, { miss: puzzled });
    const hang = () => {
      right(lhasa);
      stayAt(lhasa, checkNode);
      display(boy, 'boards');
    };
    drag(lhasa, onto(checkNode), hang, { miss: wrongTap });
  }
}
