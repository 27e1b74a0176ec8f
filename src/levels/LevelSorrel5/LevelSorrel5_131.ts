import { decoy, drag, inTurn, level, Node, off, progress, right, vanish, wrong } from '../../level/words.ts';

/** The only difference between the two is under their aprons: one has to look under both. */
export class LevelSorrel5_131 extends level({ girl1: Node, girl2: Node, skirt1: Node, skirt2: Node }) {
  openTouch() {
    let covered = 2;
    const lookUnder = (skirt: Node, girl: Node) =>
      drag(skirt, off(girl.children[0]), event => {
        vanish(skirt);
        if (--covered) inTurn(progress, wrong)(event);
        else right(this.node);
      });
    decoy(this.girl1, this.girl2);
    lookUnder(this.skirt1, this.girl1);
    lookUnder(this.skirt2, this.girl2);
  }
}
