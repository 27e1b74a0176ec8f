import { between, level, Node, pan, right, tap } from '../../level/words.ts';
import { merge } from './merge.ts';

/** The largest mug steams outside the picture. */
export class LevelSorrel5_275 extends level({ mainLayer: Node, girlArr: [Node] }) {
  openTouch() {
    const { girlArr } = this;
    pan(this.mainLayer, { within: between({ xMin: -360, xMax: 0 }) });
    tap(girlArr[3], right);
    merge(girlArr, { alike: true, rank: girl => girlArr.indexOf(girl) });
  }
}
