import {
  between,
  display,
  drag,
  goTo,
  level,
  loose,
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
    loose(books, { along: 'x', within: between({ xMin: -145, xMax: 0 }) });
  }
}
