import { moveBy } from '../../engine/actions.ts';
import type { Touch } from '../../engine/touches.ts';
import { display, dragDecoy, level, listen, Node, type TouchEvent, tapDecoy } from '../../level/words.ts';

const aside = ({ location, start }: Touch) => location.x - start.x;

/** One hand is too weak for these doors: it takes two fingers, each going another way. */
export class LevelSorrel5_44 extends level({
  girl: Node,
  door1: Node,
  door2: Node,
  board: Node,
  clip: Node,
  pen: Node,
  towel: Node,
}) {
  openTouch() {
    const { board } = this;
    const pushApart = ({ touches: [one, other] }: TouchEvent) => {
      if (other && Math.abs(aside(one) - aside(other)) > 50) this.open();
    };
    listen(board, { move: pushApart }, { fingers: 2, heavy: this.door1.parent });
    tapDecoy(board);
    dragDecoy(this.clip, this.pen, this.towel);
  }

  private open() {
    const { girl, door1, door2 } = this;
    this.win(2);
    display(girl, 'glad');
    display(door1, 'door3');
    display(door2, 'door4');
    door1.run(moveBy(0.5, 150, 0));
    door2.run(moveBy(0.5, -150, 0));
  }
}
