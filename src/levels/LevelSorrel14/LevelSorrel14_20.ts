import { turnTo } from '../../engine/actions.ts';
import type { Box } from '../../engine/geometry.ts';
import { decoy, drag, exactly, goTo, level, Node, OneFinger, overlap, right } from '../../level/words.ts';
import { FRAME } from '../../panels/room.ts';

/** Where those stand who have left the scales. */
const FLOOR = -404;

/** How far a weight has to step aside, so that its tail doesn't hang over the frame. */
const aside = ({ x, width }: Box) => Math.max(0, FRAME.x - x) - Math.max(0, x + width - FRAME.x - FRAME.width);

/** The cat outweighs all mice together, and no two groups weigh the same: only empty pans are level. */
export class LevelSorrel14_20 extends level({
  balance: Node,
  pans: [Node],
  node1: Node,
  node2: Node,
  cat: Node,
  mouse1: Node,
  mouse2: Node,
  mouse3: Node,
}) {
  private tags = new Map<Node, number>();

  openTouch() {
    const { node, node1, node2, cat, mouse1, mouse2, mouse3 } = this;
    const weights = [cat, mouse1, mouse2, mouse3];
    this.tags = new Map(weights.map((weight, index) => [weight, 8 >> index]));
    decoy(this.balance);
    drag(
      weights,
      // Let go just beside the other pan, it isn't meant to be weighed there.
      exactly(weight => [node1, node2].find(pan => overlap(weight, pan.worldBox))),
      ({ current: weight }, pan) => {
        pan.add(weight).moveTo(0, 0);
        this.calculateResult();
      },
      {
        guard: new OneFinger(),
        back: 'never',
        miss: ({ current: weight }) => {
          node.adopt(weight);
          // Where they stand close together, the smaller ones are in front.
          for (const other of weights) if (other.parent === node) other.place = -1;
          goTo(weight, { x: weight.x + aside(weight.box), y: FLOOR + weight.anchorY * weight.height * weight.scale });
          this.calculateResult();
        },
      },
    );
  }

  private calculateResult() {
    const { node, mouse2, mouse3 } = this;
    // The smallest one stands on the other's head, and comes down when that has gone.
    const isAlone = mouse3.parent !== mouse2.parent;
    if (mouse3.parent !== node) goTo(mouse3, { x: 0, y: isAlone ? mouse3.anchorY * mouse3.height * mouse3.scale : 0 });
    const [left, other] = [this.node1, this.node2].map(pan =>
      pan.children.reduce((sum, weight) => sum + this.tags.get(weight)!, 0),
    );
    const lean = Math.sign(other - left) * 7;
    this.balance.run(turnTo(0.2, lean));
    for (const pan of this.pans) pan.run(turnTo(0.2, -lean));
    if (!left && !other) right(this.balance);
  }
}
