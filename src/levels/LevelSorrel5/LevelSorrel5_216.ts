import { display, drag, gripTogether, level, Node, onto, press, right, vanish, wrong } from '../../level/words.ts';

/** One is pretty, the other one warm. So she wears one over the other. */
export class LevelSorrel5_216 extends level({ girl: Node, figure: Node, clothes1: Node, clothes2: Node }) {
  openTouch() {
    const { girl, figure, clothes1, clothes2 } = this;
    press(girl, wrong);
    const wearBoth = () => {
      right(clothes1);
      right(clothes2);
      vanish(clothes1);
      vanish(clothes2);
      display(girl, 'both');
    };
    gripTogether([clothes1, clothes2], wearBoth);

    // She can also put on one after the other, or take them both off the rail as one.
    const wear = (garment: Node, other: Node) =>
      drag(garment, onto(figure, other), (_, target) => {
        if (target === other || !other.active) return wearBoth();
        garment.active = false;
        display(girl, `only_${garment.name}`);
      });
    wear(clothes1, clothes2);
    wear(clothes2, clothes1);
  }
}
