import {
  display,
  displayFor,
  drag,
  inSight,
  level,
  Node,
  nothing,
  outOf,
  overlap,
  press,
  right,
  tapDecoy,
  vanishInto,
  wrong,
} from '../../level/words.ts';

/** Sixty-six candles are too many for a cake, but the 66 of the prompt is a candle as well, once there is room. */
export class LevelSorrel18_11 extends level({
  text2: Node,
  grandpa: Node,
  box: Node,
  cake: Node,
  candle2: Node,
  candleArr: [Node],
}) {
  openTouch() {
    const { text2, grandpa, box, cake, candle2, candleArr } = this;
    press([grandpa, box], wrong);
    tapDecoy(cake);
    drag(candleArr, outOf(cake), nothing, inSight);

    const isFree = () => candleArr.every(outOf(cake));
    // On the cake, or above it, where the other candles stood.
    const isThere = () => overlap(text2, cake) || overlap(text2, candle2.worldBox);
    const isOnFreeCake = () => isFree() && isThere();
    const light = () => {
      text2.opacity = 0;
      // They go back to the others.
      for (const candle of candleArr) vanishInto(candle, box, 0.3);
      display(box, 'full');
      candle2.active = true;
      display(grandpa, 'glad');
      right(candle2);
    };
    drag(text2, isOnFreeCake, light, {
      tap: nothing,
      miss: () => isThere() && displayFor(2, grandpa, 'crowded'),
    });
  }
}
