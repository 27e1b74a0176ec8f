import { moveTo, scaleTo, together } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import { between, drag, inArea, level, loose, Node, nothing, placeOf, press, right, wrong } from '../../level/words.ts';

/** How far away, beside the question, everybody looks small; this is how large. */
const FAR = 0.3;
/** Here begins the picture, and in it she is near enough to be compared. */
const HORIZON = 305;

/** The third guest stands in the question. She is far away, and her hat grows as she comes nearer. */
export class LevelSorrel5_300 extends level({ girl: Node, man: Node, table: Node, baby: Node }) {
  openTouch() {
    const { baby, table } = this;
    const away = () => distance(placeOf(baby), { x: 0, y: 0 });
    const start = away();
    press([this.girl, this.man], wrong);
    loose(table, { fingers: 2, within: between({ xMin: -150, xMax: 150, yMin: -310, yMax: -210 }) });
    const grow = () => {
      if (away() < start) baby.scale = 1 - (away() / start) * (1 - FAR);
    };
    const climb = () => {
      baby.run(together(moveTo(0.3, table.x, table.y + 235), scaleTo(0.3, 1)));
      right(table);
    };
    drag(baby, () => baby.y < HORIZON, climb, { within: inArea, moved: grow, miss: nothing, back: 'never' });
  }
}
