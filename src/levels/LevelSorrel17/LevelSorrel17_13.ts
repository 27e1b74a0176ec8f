import { fadeOut } from '../../engine/actions.ts';
import { display, drag, goHome, goTo, level, Node, nothing, onto, right, tapDecoy } from '../../level/words.ts';

/** A cloud is the ice cream, the pennant its cone, and the evening sun the cherry. */
export class LevelSorrel17_13 extends level({
  house: Node,
  brickle: Node,
  cloud1: Node,
  cloud2: Node,
  mountain: Node,
  sun1: Node,
  sun2: Node,
}) {
  openTouch() {
    const { brickle, cloud2, sun1 } = this;
    tapDecoy(this.house, this.cloud1, this.mountain);
    const placed = new Set<Node>();
    const { x, y } = cloud2;
    const join = (part: Node) => {
      goTo(part, { x, y: y + (part === brickle ? -76 : 10) });
      placed.add(part);
      if (placed.size < 2) return;
      display(sun1, 'cherry');
      this.sun2.run(fadeOut(0.4));
      right(cloud2);
    };
    for (const part of [brickle, sun1]) drag(part, onto(cloud2), () => join(part), { miss: () => placed.delete(part) });
    // Who dips the cloud into the cone sees it take the cone along.
    drag(
      cloud2,
      onto(brickle, sun1),
      (_, part) => {
        goHome(cloud2);
        join(part);
      },
      { miss: nothing },
    );
  }
}
