import { display, drag, dragDecoy, level, Node, onto, press, right, tapDecoy, wrong } from '../../level/words.ts';

/** The wall has a weak spot, and among the junk lies a hammer. */
export class LevelSorrel17_102 extends level({
  book: Node,
  chip: Node,
  crack: Node,
  girl: Node,
  gun: Node,
  hammer: Node,
  wall: Node,
}) {
  openTouch() {
    const { crack, girl, hammer } = this;
    tapDecoy(this.wall);
    press([crack, girl], wrong);
    dragDecoy(this.book, this.chip, this.gun);
    drag(hammer, onto(crack), () => {
      hammer.active = false;
      girl.active = false;
      display(crack, 'hole');
      right(crack);
    });
  }
}
