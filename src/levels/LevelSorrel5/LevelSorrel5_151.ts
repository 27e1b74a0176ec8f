import { scaleTo } from '../../engine/actions.ts';
import {
  decoy,
  display,
  drag,
  findCompanion,
  goTo,
  level,
  Node,
  onto,
  overlap,
  right,
  settleAt,
} from '../../level/words.ts';

/** Money blinds the girl who guards the ice cream, and so does cream. Who gathers all the cream on one saucer finds somebody. */
export class LevelSorrel5_151 extends level({
  girl: Node,
  cone: Node,
  ice: Node,
  eater: Node,
  money: Node,
  eyeNode: Node,
  saucers: [Node],
  piles: [Node],
}) {
  openTouch() {
    const { girl, money, eyeNode, piles } = this;
    decoy(girl, this.cone, this.ice);
    const blind = (cover: Node) => {
      goTo(cover, eyeNode);
      display(girl, 'dazzled');
      right(girl);
      this.after(0.4, () => {
        display(this.cone, 'stand');
        this.ice.active = false;
        this.eater.active = true;
      });
    };
    drag(money, onto(eyeNode), () => blind(money));

    const [first, ...others] = piles;
    drag(piles, onto(eyeNode, ...this.saucers), ({ current: pile }, saucer) => {
      if (saucer === eyeNode) {
        display(pile, 'splash');
        pile.run(scaleTo(0.2, 1.6));
        return blind(pile);
      }
      goTo(pile, saucer, 0.1);
      if (piles.every(pile => pile.active && overlap(pile, saucer))) {
        display(first, 'feces2');
        for (const other of others) other.active = false;
        findCompanion('LevelCase3_AllMundyMerge3To1BigAndContinuousClick');
      }
      if (!others[0].active) settleAt(first, saucer.position);
    });
  }
}
