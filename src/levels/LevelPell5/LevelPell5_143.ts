import { call, jumpTo, moveBy, place, repeat, scaleTo, sequence, turnBy, wait } from '../../engine/actions.ts';
import { minus } from '../../engine/geometry.ts';
import { display, isOn, level, listen, lost, Node, right, type TouchEvent, tap } from '../../level/words.ts';

const TAPS = 9;

/** The hand shows how to cut the rope. But what lets the apple down to his mouth is the crank on his helmet. */
export class LevelPell5_143 extends level({
  line_1: Node,
  apple: Node,
  point: Node,
  role: Node,
  hand: Node,
  collider: Node,
}) {
  hasMoreOpportunitiesPlay = false;
  private index = 0;
  /** The rope is moving. */
  private isBusy = false;

  openTouch() {
    const { hand } = this;
    hand.run(repeat(sequence(place(-100, 208), moveBy(1.5, 250, 0), wait(0.5))));
    const wind = () => this.isBusy || this.lower();
    tap(this.point, wind);
    // Who takes hold of the crank and turns it winds on.
    listen(this.point, { move: wind });
    const slash = (event: TouchEvent) => {
      const { x, y } = minus(event.touch.delta, event.touch.heldBack);
      if (!this.isBusy && Math.hypot(x, y) > 5 && isOn(event, this.collider)) this.cut(event);
    };
    listen(this.node, { move: slash });
  }

  private lower() {
    const { line_1, apple, role, point } = this;
    this.isBusy = true;
    this.index++;
    point.run(turnBy(0.3, 120));
    line_1.run(scaleTo(0.3, 1, 0.88 + 0.1 * this.index));
    const lowered = call(() => {
      this.isBusy = false;
      if (this.index < TAPS) return;
      this.hand.active = false;
      // He has taken it off the rope, which would hang over his face.
      line_1.scaleY = 1.1;
      display(apple, 'bitten');
      display(role, 'eating');
      right(apple);
    });
    apple.run(sequence(moveBy(0.3, 0, -20), lowered));
  }

  private cut(event: TouchEvent) {
    this.isBusy = true;
    this.hand.active = false;
    // It bounces off his helmet.
    this.apple.run(jumpTo(0.5, 150, -361, 60));
    // What is left of the rope hangs from its wheel.
    this.line_1.run(scaleTo(0.3, 1, 0.3));
    this.after(0.5, () => {
      display(this.role, 'startled');
      lost(event);
    });
  }
}
