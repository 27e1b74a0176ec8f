import { between, level, Node, pan, press, right, tap, wrong } from '../../level/words.ts';

/** One yuan is a hundred fen, and a hundred fen is written like a hundred marks, on the paper at the end of the shop. */
export class LevelSorrel7_149 extends level({ mainLayer: Node, score: Node, boy: Node, goods: [Node] }) {
  openTouch() {
    pan(this.mainLayer, { within: between({ xMin: -164, xMax: 164 }) });
    tap(this.score, right);
    press([...this.goods, this.boy], wrong);
  }
}
