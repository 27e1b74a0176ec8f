import { almost, decoy, display, level, Node, right, search, tap } from '../../level/words.ts';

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
    decoy(...boxs.children, ...this.others);
    // She does have it, but only the lens shows where.
    tap(girl, almost(magnifier));
    search(magnifier, mask, [...goods.children], boxs, () => this.found(), { glass: point, fingers: 1 });
  }

  protected found() {
    display(this.girl, 'glad');
    right(this.boxs.children[3], 2);
  }
}
