import { decoy, drag, halfRight, level, Node, right, takenOff, vanish } from '../../level/words.ts';

/** The only difference between the two is under their aprons: one has to look under both. */
export class LevelSorrel5_131 extends level({ girl1: Node, girl2: Node, skirt1: Node, skirt2: Node }) {
  openTouch() {
    let covered = 2;
    decoy(this.girl1, this.girl2);
    drag([this.skirt1, this.skirt2], takenOff, event => {
      vanish(event.current);
      if (--covered) halfRight(event);
      else right(this.node);
    });
  }
}
