import { type Act, decoy, display, forAWhile, level, Node, right, tap, wrong } from '../../level/words.ts';

/** Two mirrors send the light round two corners and into his tub. */
export class LevelPell8_97 extends level({
  hot: Node,
  electric_torch: Node,
  light: Node,
  role: Node,
  mirrors: Node,
}) {
  openTouch() {
    const [lower, upper] = this.mirrors.children;
    const turnOn: Act = ({ current: mirror }) => {
      mirror.rotation += 45;
    };
    tap([lower, upper], turnOn);
    const shine = (beam: string) => {
      display(this.light, beam);
      this.light.active = true;
    };
    tap(this.electric_torch, event => {
      const isLowerRight = lower.rotation % 360 === 135;
      if (!isLowerRight || upper.rotation % 360 !== 45) {
        wrong(event);
        return forAWhile(0.8, [this.light], () => shine(isLowerRight ? 'toUpper' : 'toLower'));
      }
      shine('light');
      this.hot.active = true;
      display(this.role, 'role_2');
      right(event, 1.55);
    });
    decoy(this.role);
  }
}
