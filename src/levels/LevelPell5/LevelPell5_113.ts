import { click, display, level, Node, press, right, wipe, wrong, wrongTap } from '../../level/words.ts';

/** Ten is too much for her. But the price stands there in chalk, and without its nought it is one. */
export class LevelPell5_113 extends level({
  fSpr: Node,
  eSpr1: Node,
  eSpr2: Node,
  checkNode: Node,
  buyer: Node,
  seller: Node,
}) {
  openTouch() {
    const { fSpr: book, eSpr1: pen, eSpr2, buyer, seller } = this;
    press([book, pen, buyer, seller], wrongTap);
    const sell = () => {
      for (const each of [book, pen]) each.active = false;
      display(buyer, 'happy');
      display(seller, 'sold');
      right(eSpr2, 2);
    };
    wipe(eSpr2, sell, { by: this.checkNode, step: 5, release: click, tap: wrong });
  }
}
