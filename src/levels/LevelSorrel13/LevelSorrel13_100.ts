import { repeat, turnBy } from '../../engine/actions.ts';
import { display, knock, level, Node, right, turn } from '../../level/words.ts';

/** The fan has no cable: quick fingers must set it going. A single push turns it by a quarter, and is of no use. */
export class LevelSorrel13_100 extends level({ fan1: Node, fan2: Node, snowman: Node, wind: Node }) {
  openTouch() {
    const { fan1, fan2 } = this;
    const push = (taps: number) => taps && !fan2.running() && fan2.run(turnBy(0.36, 90));
    const spin = () => {
      fan2.stop();
      fan2.run(repeat(turnBy(0.5, 360)));
      this.wind.active = true;
      display(this.snowman, 'cool');
      right(fan1);
    };
    knock(fan1, 7, spin, { counted: push });
    // Whoever turns the blades by hand has set them going, too; who drags the fan to the snowman has not.
    turn(fan2, ({ touch }, total) => touch.hasTurned && Math.abs(total) > 180 && spin(), { by: fan1 });
  }
}
