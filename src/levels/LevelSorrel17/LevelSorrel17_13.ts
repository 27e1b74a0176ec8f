import { display, drag, goTo, level, Node, onto, right, tapDecoy } from '../../level/words.ts';

/** A cloud is the ice cream, the pennant its cone, and the evening sun the cherry. */
export class LevelSorrel17_13 extends level({
  house: Node,
  brickle: Node,
  cloud1: Node,
  cloud2: Node,
  mountain: Node,
  sun1: Node,
}) {
  openTouch() {
    const { brickle, cloud2, sun1 } = this;
    tapDecoy(this.house, this.cloud1, cloud2, this.mountain);
    const placed = new Set<Node>();
    const serve = (part: Node, height: number) =>
      drag(
        part,
        onto(cloud2),
        () => {
          goTo(part, { x: cloud2.x, y: cloud2.y + height });
          placed.add(part);
          if (placed.size < 2) return;
          display(sun1, 'cherry');
          right(cloud2);
        },
        { miss: () => placed.delete(part) },
      );
    serve(brickle, -76);
    serve(sun1, 10);
  }
}
