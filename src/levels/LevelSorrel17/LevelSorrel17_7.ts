import { type Act, decoy, display, inArea, level, Node, pull, right, tap, wrong } from '../../level/words.ts';

/** The smallest egg lies below one that can be moved. */
export class LevelSorrel17_7 extends level({ errorEggArr: [Node], hen: Node, rightEgg: Node, rightEggArr: [Node] }) {
  openTouch() {
    decoy(...this.errorEggArr);
    const find: Act = event => {
      right(event);
      display(this.hen, 'glad');
    };
    for (const egg of this.rightEggArr) {
      pull(egg, { within: inArea });
      tap(egg, egg === this.rightEgg ? find : wrong, { at: 'release', still: true });
    }
  }
}
