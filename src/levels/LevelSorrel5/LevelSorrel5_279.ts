import { level, Node, right, tap } from '../../level/words.ts';
import { merge } from './merge.ts';

/** The youngest hides behind her sisters, who have to move together before she can be seen. */
export class LevelSorrel5_279 extends level({ smallGirl: Node, girlArr: [Node] }) {
  openTouch() {
    const { girlArr } = this;
    tap(this.smallGirl, right);
    const { position } = girlArr[1];
    merge(girlArr, {
      rank: (_, garments) => garments,
      // All three in one: she stands in the middle, and no longer before the little one.
      place: garments => (garments === 3 ? position : undefined),
    });
  }
}
