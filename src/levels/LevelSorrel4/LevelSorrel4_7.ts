import {
  display,
  level,
  listen,
  Node,
  press,
  right,
  type TouchEvent,
  tap,
  went,
  whilePlaying,
  wrong,
} from '../../level/words.ts';

/** Two sisters who look the same. The bow is always below the hat that is lifted last. */
export class LevelSorrel4_7 extends level({
  girl1: Node,
  girl2: Node,
  skirt1: Node,
  skirt2: Node,
  circle: Node,
}) {
  openTouch() {
    press([this.girl1, this.girl2], wrong);
    const isPulled = (event: TouchEvent) => (['up', 'left', 'right'] as const).some(way => went(event, way) >= 40);
    for (const hat of [this.skirt1, this.skirt2]) {
      tap(hat, wrong);
      listen(hat, { release: whilePlaying(event => isPulled(event) && this.lift(hat, event)) });
    }
  }

  private lifted = new Set<Node>();

  private lift(hat: Node, event: TouchEvent) {
    const { lifted, circle } = this;
    lifted.add(hat);
    if (lifted.size === 1) {
      display(hat, 'skirt3');
      return wrong(event);
    }
    display(hat, 'skirt2');
    hat.add(circle);
    circle.active = true;
    right(this.node);
  }
}
