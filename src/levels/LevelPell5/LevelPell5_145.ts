import { type Action, call, curveTo, moveTo, scaleTo, sequence, together, turnBy } from '../../engine/actions.ts';
import {
  between,
  display,
  drag,
  forAWhile,
  goTo,
  level,
  Node,
  press,
  right,
  solved,
  stir,
  tap,
  wrong,
} from '../../level/words.ts';

/** So far from the middle the goal is out of her reach. */
const ASIDE = 100;

/** The keeper is wherever the ball goes. So the goal has to go elsewhere first. */
export class LevelPell5_145 extends level({ net: Node, role: Node, body: Node, ball: Node }) {
  private side = 1;

  openTouch() {
    const { net, ball } = this;
    const slideOn = () => goTo(net, { x: Math.sign(net.x) * ASIDE, y: net.y }, 0.1);
    const within = between({ xMin: -ASIDE, xMax: ASIDE });
    drag(net, this.isAside, slideOn, { along: 'x', within, back: 0.1, miss: () => stir(net) });
    press(this.body, wrong);
    tap(ball, () => (this.isAside() ? this.score() : this.miss()));
  }

  /** Nobody leaves it halfway, where she would still reach the ball: from there it slides on. */
  private isAside = () => Math.abs(this.net.x) > ASIDE / 3;

  /** She dives to one side; then it is clear whether she has it. */
  private kick(flight: Action, side: number, judge: () => void) {
    const { role, ball } = this;
    // Far away it looks smaller.
    ball.run(sequence(together(flight, turnBy(0.3, 720), scaleTo(0.3, 0.6)), call(judge)));
    role.run(moveTo(0.3, side * 100, 130));
  }

  private score() {
    const { net, role, ball } = this;
    const side = Math.sign(net.x);
    solved();
    // Into the free corner.
    this.kick(curveTo(0.3, [side * 200, 20], [side * 200, 100], [side * 190, 180]), side, () => {
      display(role, 'beaten');
      right(ball, 2);
      // Down the net.
      ball.run(moveTo(0.25, side * 190, 68));
    });
  }

  private miss() {
    const { role, ball } = this;
    // Now to one side and now to the other.
    const side = -this.side;
    this.side = side;
    const save = () => {
      display(role, 'role_2');
      wrong(ball);
    };
    const flight = curveTo(0.3, [side * 150, 20], [side * 150, 100], [side * 100, 110]);
    forAWhile(0.8, [ball, role], () => this.kick(flight, side, save));
  }
}
