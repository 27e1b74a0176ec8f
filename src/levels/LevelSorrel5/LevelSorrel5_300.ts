import { distance } from '../../engine/geometry.ts';
import { decoy, drag, inArea, level, loose, Node, nothing, placeOf, right } from '../../level/words.ts';

/** How far away, beside the question, everybody looks small; this is how large. */
const FAR = 0.3;
/** So large one sees whose hat it is. */
const NEAR = 0.75;

/** The third guest stands in the question. She is far away, and her hat grows as she comes nearer. */
export class LevelSorrel5_300 extends level({ girl: Node, man: Node, table: Node, baby: Node }) {
  openTouch() {
    const { baby } = this;
    const away = () => distance(placeOf(baby), { x: 0, y: 0 });
    const start = away();
    decoy(this.girl, this.man);
    loose(this.table, { fingers: 2 });
    const grow = () => {
      if (away() < start) baby.scale = 1 - (away() / start) * (1 - FAR);
    };
    const isNear = () => baby.scale >= NEAR;
    drag(baby, isNear, () => right(baby), { within: inArea, moved: grow, miss: nothing, back: 'never' });
  }
}
