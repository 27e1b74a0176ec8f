import { display, level, Node, press, right, swipe, type TouchEvent, wrong } from '../../level/words.ts';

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
    for (const hat of [this.skirt1, this.skirt2])
      swipe(hat, ['up', 'left', 'right'], event => this.lift(hat, event), { distance: 40 });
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
