import { decoy, display, level, Node, right, tap, wrong } from '../../level/words.ts';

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
    tap([lower, upper], ({ current: mirror }) => {
      mirror.rotation += 45;
    });
    const shinesOnHim = () => lower.rotation % 360 === 135 && upper.rotation % 360 === 45;
    tap(this.electric_torch, event => {
      if (!shinesOnHim()) return wrong(event);
      this.light.active = true;
      this.hot.active = true;
      display(this.role, 'role_2');
      right(event, 1.55);
    });
    decoy(this.role);
  }
}
