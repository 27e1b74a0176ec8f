import {
  anywhere,
  display,
  drag,
  goTo,
  inSight,
  level,
  Node,
  OneFinger,
  onto,
  right,
  tap,
  tapDecoy,
} from '../../level/words.ts';

/** The girl is short-sighted: there is no ladybird as long as she has no glasses on. */
export class LevelSorrel17_74 extends level({
  board: Node,
  books: Node,
  coccinella: Node,
  girl: Node,
  glasses: Node,
  plant: Node,
  checkNode: Node,
}) {
  openTouch() {
    const { board, books, coccinella, girl, glasses, plant, checkNode } = this;
    const hand = new OneFinger();
    const see = (isClear: boolean) => {
      coccinella.active = isClear;
      display(girl, isClear ? 'seeing' : 'girl');
    };
    see(false);
    drag(
      glasses,
      onto(girl),
      () => {
        goTo(glasses, checkNode);
        see(true);
      },
      { guard: hand, miss: () => see(false) },
    );
    tap(coccinella, event => hand.touch || right(event));
    tapDecoy(board, girl, plant);
    // Who lifts them up puts them down beside the place, always on the floor.
    const floor = books.y;
    const putDown = () => {
      const isLifted = books.y > floor + 90 && Math.abs(books.x) < 100;
      goTo(books, { x: isLifted ? -145 : books.x, y: floor });
    };
    drag(books, anywhere, putDown, inSight);
  }
}
