import {
  between,
  click,
  display,
  drag,
  goTo,
  inTurn,
  isHome,
  level,
  loose,
  Node,
  nothing,
  onto,
  pan,
  right,
  tap,
} from '../../level/words.ts';

/** The wind has carried the hat further than one sees, and somebody wears it. */
export class LevelSorrel15_1 extends level({
  layer: Node,
  boxing: Node,
  clothe: Node,
  pants: Node,
  shoe: Node,
  hat: Node,
  gull: Node,
  sailor: Node,
  head: Node,
}) {
  openTouch() {
    const { gull, hat, head, sailor } = this;
    const anywhereBeside = between({ xMin: -Infinity, xMax: Infinity });
    const found = () => {
      display(gull, 'caught');
      display(sailor, 'glad');
      // Pulled off the gull, it would hang in the air.
      if (!isHome(hat)) goTo(hat, head);
    };
    const putOn = () => {
      found();
      right(hat);
    };
    pan(this.layer, { within: between({ xMin: 0, xMax: 360 }) });
    loose([this.boxing, this.clothe, this.pants, this.shoe], { within: anywhereBeside });
    const point = inTurn(click, found, right);
    // Who points at the thief means the hat.
    tap(gull, point, { still: true, shared: true });
    drag(hat, onto(sailor), putOn, {
      within: anywhereBeside,
      back: 'never',
      miss: nothing,
      tap: point,
    });
  }
}
