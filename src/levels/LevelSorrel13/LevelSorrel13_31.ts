import { between, click, display, drag, level, Node, right, tap, wrong } from '../../level/words.ts';
import { halfway } from './halfway.ts';

/** The good lot still keeps its first word in the pocket: whoever draws it out holds the best one. */
export class LevelSorrel13_31 extends level({
  sign2: Node,
  signArr1: [Node],
  envelopeArr: [Node],
  seller: Node,
  girl: Node,
}) {
  openTouch() {
    const { sign2, signArr1, envelopeArr, seller, girl } = this;
    tap([...signArr1, ...envelopeArr], wrong, { at: 'release' });
    const isRead = () => sign2.x >= -12;
    const rejoice = () => {
      click();
      display(girl, 'lucky');
      display(seller, 'amazed');
      right(sign2);
    };
    drag(sign2, isRead, rejoice, {
      along: 'x',
      within: between({ xMin: sign2.x, xMax: 62 }),
      back: 'never',
      miss: halfway,
    });
  }
}
