import { holds } from '../../engine/geometry.ts';
import {
  type Act,
  between,
  display,
  dragDecoy,
  level,
  loose,
  Node,
  nothing,
  pan,
  press,
  puzzled,
  right,
  rub,
  scaled,
  tap,
  wrong,
} from '../../level/words.ts';

/** The cushion lies behind the sofa, and that stands further right. Whoever strokes the cushion tickles it. */
export class LevelSorrel5_252 extends level({
  mainLayer: Node,
  girl: Node,
  table: Node,
  flower: Node,
  candlestick: Node,
  chair: Node,
  pillow: Node,
  pillowCheckNode: Node,
  icon: Node,
  tipsLabel: Node,
}) {
  openTouch() {
    const { chair, girl, pillow, pillowCheckNode } = this;
    pan(this.mainLayer, { within: between({ xMin: -340, xMax: 0 }) });
    dragDecoy(this.flower, this.candlestick);
    press([girl, this.table], wrong);
    loose(chair, { within: between({ xMax: 480, yMin: -325, yMax: 205 }) });
    // Its smile has to look out.
    const isBehind = () => holds(scaled(chair.worldBox, 0.4, 0.6), pillow.worldPoint());
    const take: Act = event => {
      if (isBehind()) return puzzled(event);
      display(girl, 'glad');
      right(event);
    };
    tap(pillowCheckNode, take);
    const tickle = () => {
      display(this.icon, 'icon2');
      this.tipsLabel.active = true;
      wrong(pillow);
    };
    rub(pillowCheckNode, 10, tickle, { tap: nothing, pulled: take });
  }
}
