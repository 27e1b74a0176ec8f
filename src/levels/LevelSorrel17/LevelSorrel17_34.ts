import { overshoot, turnTo } from '../../engine/actions.ts';
import { animate, decoy, display, halfRight, inTurn, level, Node, once, right, tap, wrong } from '../../level/words.ts';

/** The melon only seems light, because a balloon holds it up. */
export class LevelSorrel17_34 extends level({
  apple: Node,
  balance: Node,
  balloon: Node,
  checkNode: Node,
  stick: Node,
  watermelon: Node,
}) {
  openTouch() {
    const { apple, balance, balloon } = this;
    let isHonest = false;
    let isPopped = false;
    decoy(balance, this.stick, this.watermelon);
    const pop = () => {
      isPopped = true;
      animate(balloon, ['explode1', 'explode2'], 0.2, { wrapMode: 'loop' });
      this.after(1, () => {
        balloon.active = false;
        balance.run(turnTo(0.3, -17, overshoot));
        isHonest = true;
      });
    };
    tap(this.checkNode, once(inTurn(halfRight, pop)), { at: 'release' });
    tap(apple, event => {
      if (isHonest) {
        right(event);
        display(apple, 'glad');
      } else if (!isPopped) wrong(event);
    });
  }
}
