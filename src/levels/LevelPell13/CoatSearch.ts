import { decoy, display, level, Node, right, search } from '../../level/words.ts';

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
    right(this.boxs.children[3], 2);
  }
}
