import { drag, level, Node, nothing, right, standsOnHead, tilt, turnAlong } from '../../level/words/sorrel.ts';

/** No match mends this equation; it only wants to be read from the other side. */
export class LevelSorrel17_54 extends level({ mainLayer: Node }) {
  openTouch() {
    const { mainLayer } = this;
    drag(mainLayer.children, () => false, nothing, { miss: nothing });
    tilt(standsOnHead, () => {
      right({ x: 0, y: 0 });
      turnAlong(mainLayer, 180);
    });
  }
}
