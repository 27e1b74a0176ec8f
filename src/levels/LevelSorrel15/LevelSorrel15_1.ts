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
    const { hat, head, sailor, gull } = this;
    const anywhereBeside = between({ xMin: -Infinity, xMax: Infinity });
    const found = () => {
      display(gull, 'caught');
      display(sailor, 'glad');
    };
    const point = inTurn(found, right);
    const putOn = () => {
      found();
      goTo(hat, head);
      right(hat);
    };
    pan(this.layer, { within: between({ xMin: 0, xMax: 360 }) });
    loose([this.boxing, this.clothe, this.pants, this.shoe], { within: anywhereBeside });
    drag(hat, onto(sailor), putOn, {
      within: anywhereBeside,
      back: 'never',
      miss: nothing,
      tap: inTurn(click, point),
    });
    // It wears the hat.
    tap(gull, event => isHome(hat) && point(event), { still: true, shared: true });
  }
}
