import { curveTo, moveTo, together, turnBy } from '../../engine/actions.ts';
import {
  between,
  display,
  drag,
  goTo,
  level,
  Node,
  nothing,
  press,
  right,
  settle,
  solved,
  startOver,
  tap,
  wrong,
} from '../../level/words.ts';

/** So far from the middle the goal is out of her reach. */
const ASIDE = 100;

/** The keeper is wherever the ball goes. So the goal has to go elsewhere first. */
export class LevelPell5_145 extends level({ net: Node, role: Node, ball: Node }) {
  private side = 1;
  private isKicking = false;

  openTouch() {
    const { net, role, ball } = this;
    settle(role, ball);
    const slideOn = () => goTo(net, { x: Math.sign(net.x) * ASIDE, y: net.y }, 0.1);
    const within = between({ xMin: -ASIDE, xMax: ASIDE });
    drag(net, this.isAside, slideOn, { along: 'x', within, back: 0.1, miss: nothing });
    press(role, wrong);
    tap(ball, () => this.isKicking || this.kick());
  }

  /** Nobody leaves it halfway, where she would still reach the ball: from there it slides on. */
  private isAside = () => Math.abs(this.net.x) > ASIDE / 3;

  private kick() {
    const { net, role, ball } = this;
    this.isKicking = true;
    const isOpen = this.isAside();
    if (isOpen) solved();
    // Into the free corner, or now to one side and now to the other.
    const side = isOpen ? Math.sign(net.x) : -this.side;
    this.side = side;
    const flight = isOpen
      ? curveTo(0.3, [side * 200, 20], [side * 200, 100], [side * 190, 180])
      : curveTo(0.3, [side * 150, 20], [side * 150, 100], [side * 100, 110]);
    ball.run(together(flight, turnBy(0.3, 720)));
    role.run(moveTo(0.3, side * 100, 130));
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
