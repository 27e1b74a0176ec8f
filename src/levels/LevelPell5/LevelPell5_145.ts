import { curveTo, moveTo, together, turnBy } from '../../engine/actions.ts';
import {
  between,
  display,
  level,
  listen,
  Node,
  press,
  pull,
  right,
  settle,
  startOver,
  tap,
  whilePlaying,
  wrong,
} from '../../level/words.ts';

/** The keeper is wherever the ball goes. So the goal has to go elsewhere first. */
export class LevelPell5_145 extends level({ net: Node, role: Node, ball: Node }) {
  private side = -1;
  private isKicking = false;

  openTouch() {
    const { net, role, ball } = this;
    settle(role, ball);
    pull(net, { along: 'x', within: between({ xMin: -100, xMax: 0 }) });
    // Nobody leaves it halfway, where she would still reach the ball.
    listen(net, { release: whilePlaying(() => net.run(moveTo(0.1, net.x < -30 ? -100 : 0, net.y))) });
    press(role, wrong);
    tap(ball, () => this.isKicking || this.kick(), { forEver: false });
  }

  private kick() {
    const { net, role, ball, side } = this;
    this.isKicking = true;
    this.side = -side;
    const isOpen = net.x < -95;
    const flight = isOpen
      ? curveTo(0.3, [-200, 20], [-200, 100], [-190, 180])
      : curveTo(0.3, [side * 150, 20], [side * 150, 100], [side * 100, 110]);
    ball.run(together(flight, turnBy(0.3, 720)));
    role.run(moveTo(0.3, (isOpen ? -1 : side) * 100, 130));
    this.after(0.3, () => (isOpen ? this.score() : this.save()));
  }

  private score() {
    display(this.role, 'beaten');
    right(this.ball, 2);
  }

  private save() {
    const { role, ball } = this;
    display(role, 'role_2');
    wrong(ball);
    startOver([ball, role], 0.5, () => {
      display(role, 'role_1');
      this.isKicking = false;
    });
  }
}
