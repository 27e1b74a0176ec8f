import { goHome, level, Node, nothing, right, wield } from '../../level/words.ts';
import { upsideDown } from './twist.ts';

/** No match mends this equation; it only wants to be read from the other side. */
export class LevelSorrel17_54 extends level({ mainLayer: Node }) {
  openTouch() {
    const { mainLayer } = this;
    wield(mainLayer.children, nothing, { fingers: 1, miss: nothing });
    upsideDown(mainLayer, () => {
      // Fingers that turn it may have pulled at one of them.
      for (const match of mainLayer.children) goHome(match);
      right(this.node);
    });
  }
}
