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

/** Money blinds the girl who guards the ice cream. Who gathers all the cream on one saucer finds somebody. */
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
    drag(money, onto(eyeNode), () => {
      goTo(money, eyeNode);
      display(girl, 'dazzled');
      right(girl);
      this.after(0.4, () => {
        this.cone.active = this.ice.active = false;
        this.eater.active = true;
      });
    });

    const [first, ...others] = piles;
    drag(piles, onto(...this.saucers), ({ current: pile }, saucer) => {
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
