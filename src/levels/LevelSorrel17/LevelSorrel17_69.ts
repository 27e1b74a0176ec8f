import { moveBy } from '../../engine/actions.ts';
import { display, level, Node, nothing, press, right, tap, wrong, zoom } from '../../level/words.ts';

/** The door is locked, but whoever is small enough walks out between the bars. */
export class LevelSorrel17_69 extends level({ door: Node, girl: Node, man: Node, girlCheckNode: Node }) {
  openTouch() {
    const { door, girl, man, girlCheckNode } = this;
    press([door, girlCheckNode], wrong);
    // He only gives way a little: it is no use to fight him.
    tap(man, nothing);
    const slipOut = () => {
      right(girl);
      girl.depth = 1;
      girl.run(moveBy(1, 0, -100));
      display(girl, 'free');
      display(man, 'baffled');
    };
    zoom(girl, { by: girlCheckNode, least: 0.3, until: 0.35, zoomed: slipOut });
  }
}
