import { level, Node, nothing, right, standsOnHead, tilt, turnAlong, wield } from '../../level/words.ts';

/** No match mends this equation; it only wants to be read from the other side. */
export class LevelSorrel17_54 extends level({ mainLayer: Node }) {
  openTouch() {
    const { mainLayer } = this;
    wield(mainLayer.children, nothing, { miss: nothing });
    tilt(standsOnHead, () => {
      right(this.node);
      turnAlong(mainLayer, 180);
    });
  }
}
