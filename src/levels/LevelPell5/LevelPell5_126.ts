import { type Act, display, isCutOff, level, Node, nothing, right, whileHeld, wrong } from '../../level/words.ts';

/** A candle burns only as long as a finger stays on it, and two years are two candles. */
export class LevelPell5_126 extends level({ candle: Node, baby: Node }) {
  openTouch() {
    const burning = new Set<Node>();
    for (const [index, candle] of this.candle.children.entries()) {
      const light: Act = event => {
        display(candle, `candle_${index + 1}`);
        if (burning.add(candle).size < 2) return;
        display(this.baby, 'glad');
        right(event, 1.55);
      };
      const putOut: Act = event => {
        burning.delete(candle);
        const judge = isCutOff(event) ? nothing : wrong;
        // So long that one has seen it burn.
        this.after(0.4, () => {
          if (!burning.has(candle)) display(candle, `candle_${index + 4}`);
          judge(event);
        });
      };
      whileHeld(candle, light, putOut);
    }
  }
}
