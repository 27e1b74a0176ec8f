import { turnTo } from '../../engine/actions.ts';
import {
  type Act,
  joinFingers,
  level,
  Node,
  nothing,
  right,
  standsOnHead,
  tilt,
  turn,
  turnAlong,
  wield,
} from '../../level/words.ts';

/** No match mends this equation; it only wants to be read from the other side. */
export class LevelSorrel17_54 extends level({ mainLayer: Node }) {
  openTouch() {
    const { mainLayer } = this;
    wield(mainLayer.children, nothing, { fingers: 1, miss: nothing });
    tilt(standsOnHead, () => {
      right(this.node);
      mainLayer.rotation = 0;
      turnAlong(mainLayer, 180);
    });
    // Two fingers can turn it round as well, if need be in several goes.
    const twist: Act = event => {
      joinFingers(event);
      const { rotation } = mainLayer;
      if (Math.abs(rotation) < 120) return;
      mainLayer.run(turnTo(0.2, 180 * Math.sign(rotation)));
      right(this.node);
    };
    turn(mainLayer, twist, { fingers: 2, first: true, shared: true });
  }
}
