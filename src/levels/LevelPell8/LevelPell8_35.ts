import { decoy, lastOf, level, Node, right, wipe } from '../../level/words.ts';

/** The three brown cups are blue ones, too: below the dust, which a finger rubs off, if it rubs long enough. */
export class LevelPell8_35 extends level({ plate: Node, cup1: Node, stars: Node }) {
  openTouch() {
    decoy(this.plate);
    const allClean = lastOf(3, event => {
      for (const star of this.stars.children) star.active = true;
      right(event, 1.5);
    });
    wipe(this.cup1.children, allClean, { step: 3, rest: 90 });
  }
}
