import { scaleTo } from '../../engine/actions.ts';
import {
  between,
  display,
  drag,
  dragDecoy,
  level,
  Node,
  onto,
  pan,
  press,
  right,
  vanish,
  wrong,
} from '../../level/words.ts';

/** The remote only sends the TV to sleep, and somebody in there minds. Its own button switches it off. */
export class LevelSorrel5_98 extends level({
  mainLayer: Node,
  tv: Node,
  hand: Node,
  eather: Node,
  scissors: Node,
  control: Node,
  checkNode: Node,
  tvCheckNode: Node,
}) {
  openTouch() {
    const { mainLayer, tv, hand, control } = this;
    pan(mainLayer, { within: between({ xMin: -164, xMax: 164 }) });
    press(this.checkNode, event => {
      hand.active = false;
      display(tv, 'tv2');
      right(event);
    });
    press(this.tvCheckNode, wrong);
    dragDecoy(this.eather, this.scissors);
    const sleep = () => {
      vanish(control);
      display(tv, 'standby');
      hand.active = true;
      hand.run(scaleTo(0.8, 1));
      mainLayer.moveTo(0, 0);
    };
    drag(control, onto(tv), sleep);
  }
}
