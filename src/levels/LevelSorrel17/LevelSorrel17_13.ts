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
    const { brickle, cloud1, cloud2, sun1, sun2: glow } = this;
    tapDecoy(this.house, this.mountain);
    const placed = new Set<Node>();
    const { x, y } = cloud2;
    const join = (part: Node) => {
      goTo(part, { x, y: y + (part === brickle ? -76 : 10) });
      placed.add(part);
      if (placed.size < 2) return;
      display(sun1, 'cherry');
      glow.run(fadeOut(0.4));
      right(cloud2);
    };
    for (const part of [brickle, sun1])
      drag(part, onto(cloud2, cloud1), () => join(part), { miss: () => placed.delete(part) });
    // Who dips a cloud into the cone sees it take the cone along. The small one leaves it to the large one.
    for (const cloud of [cloud1, cloud2])
      drag(
        cloud,
        onto(brickle, sun1),
        (_, part) => {
          goHome(cloud);
          join(part);
        },
        { miss: nothing },
      );
  }
}
