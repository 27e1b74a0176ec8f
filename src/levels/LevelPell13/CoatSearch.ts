import { decoy, display, goHome, level, Node, right, search } from '../../level/words.ts';

/** Before she may go on, four things have to come out of her many pockets. A lens sees through the coat. */
export class CoatSearch extends level({
  girl: Node,
  mask: Node,
  goods: Node,
  boxs: Node,
  magnifier: Node,
  point: Node,
  others: [Node],
}) {
  openTouch() {
    const { girl, mask, goods, boxs, magnifier, point } = this;
    decoy(girl, ...boxs.children, ...this.others);
    search(magnifier, mask, [...goods.children], boxs, () => this.found(), { glass: point, fingers: 1 });
  }

  protected found() {
    display(this.girl, 'glad');
    // The lens is put away, or it would lie across the counter.
    this.mask.active = false;
    goHome(this.magnifier);
    right(this.boxs.children[3], 2);
  }
}
