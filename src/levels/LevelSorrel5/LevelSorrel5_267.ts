import {
  type Act,
  between,
  display,
  drag,
  inTurn,
  level,
  Node,
  nothing,
  off,
  once,
  press,
  right,
  rub,
  swipe,
  vanish,
  wrong,
} from '../../level/words.ts';

/** Both have wrapped themselves up, and one of them drips. */
export class LevelSorrel5_267 extends level({
  body1: Node,
  body2: Node,
  foot1: Node,
  foot2: Node,
  skirt1: Node,
  skirt2: Node,
  blood: Node,
  bloodCheckNode: Node,
}) {
  openTouch() {
    const { body2, foot1, foot2, skirt1, skirt2, blood } = this;
    press([this.body1, body2, foot1], wrong);
    rub(this.bloodCheckNode, 10, () => (blood.active = true), { tap: nothing });
    // Who only peeps below it has done nothing wrong.
    const below = { within: between({ yMax: skirt1.y }), miss: nothing };
    const unwrap = (skirt: Node, foot: Node, found: Act) => {
      const pulled = once(inTurn(() => vanish(skirt), found));
      drag(skirt, off(foot), pulled, below);
      // It doesn't go up, but whoever tries that means the same.
      swipe(skirt, 'up', pulled, { tap: nothing });
    };
    unwrap(skirt1, foot1, wrong);
    unwrap(skirt2, foot2, () => {
      display(body2, 'found');
      right(foot2);
    });
  }
}
