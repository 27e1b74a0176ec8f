import { easeIn, moveTo, overshoot, sequence } from '../../engine/actions.ts';
import type { Point } from '../../engine/geometry.ts';
import {
  anywhere,
  drag,
  goHome,
  level,
  Node,
  overlap,
  press,
  puzzled,
  right,
  solved,
  wrong,
} from '../../level/words.ts';

/** Which ball bounces higher shows when both fall at once, and that takes two fingers. */
export class Level3_6 extends level({ ground: Node, traces: Node, batArray: [Node], ballArray: [Node] }) {
  openTouch() {
    const { batArray, ballArray, traces } = this;
    press(ballArray, wrong);
    const places = ballArray.map(ball => ball.position);
    const reset = () => {
      for (const [index, ball] of ballArray.entries()) ball.moveTo(places[index].x, places[index].y);
      for (const bat of batArray) {
        bat.state.isNotMove = false;
        goHome(bat, 0);
      }
    };
    const letFall = () => {
      const falling = ballArray.filter((ball, index) => !overlap(ball, batArray[index]));
      if (!falling.length) return reset();
      const isFair = falling.length === ballArray.length;
      if (isFair) solved();
      for (const bat of batArray) bat.state.isNotMove = true;
      for (const ball of falling) this.drop(ball);
      this.after(1.95, () => {
        if (isFair) {
          traces.active = true;
          return right(this.ground);
        }
        reset();
        puzzled(this.ground);
      });
    };
    for (const [index, bat] of batArray.entries()) {
      const { x: start } = bat;
      const within = ({ x }: Point) => (index ? x >= start : x <= start);
      drag(bat, anywhere, letFall, { along: 'x', within, back: 'never', tap: wrong });
    }
  }

  private drop(ball: Node) {
    const { ground, ballArray } = this;
    const floor = ground.y + (ground.height + ball.height) / 2;
    const height = (ball.y - ground.y) * (ball === ballArray[0] ? 1 : 0.6);
    const to = (seconds: number, y: number, pace = easeIn) => moveTo(seconds, ball.x, y, pace);
    const bounce = (seconds: number, part: number) =>
      sequence(to(seconds, floor + height * part, overshoot), to(0.5, floor));
    ball.run(sequence(to(0.5, floor), bounce(0.3, 1 / 4), bounce(0.15, 1 / 8)));
  }
}
