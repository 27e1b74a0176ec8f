import { samePoint } from '../../engine/geometry.ts';
import {
  click,
  display,
  drag,
  goTo,
  inSight,
  inTurn,
  level,
  Node,
  nothing,
  onto,
  overlap,
  press,
  pull,
  right,
  tap,
  trade,
  wrong,
} from '../../level/words.ts';

/** The smallest digits first, then the point of the prompt among them; and without its k, a kilogram is a gram. */
export class LevelPell5_124 extends level({
  numbers: Node,
  boxs: Node,
  spot: Node,
  collider1: Node,
  collider2: Node,
  digital_4: Node,
  digital_5: Node,
  ant: Node,
  okBtn: Node,
}) {
  openTouch() {
    const { spot, collider1, digital_4: kilo, ant } = this;
    const cards = this.numbers.children;
    const places = this.boxs.children.map(({ position }) => position);
    trade(cards, nothing, { free: this.boxs.children, miss: nothing });
    drag(spot, onto(collider1), () => goTo(spot, collider1), { back: 'never', miss: nothing });
    pull(kilo, inSight);
    press([ant, this.digital_5], wrong);

    const isSmallest = () =>
      cards.every(({ state }, index) => samePoint(state.startPos!, places[index])) &&
      overlap(spot, collider1) &&
      !overlap(kilo, this.collider2);
    const okItem = inTurn(click, event => {
      if (!isSmallest()) return wrong(event);
      kilo.active = false;
      display(ant, 'champion');
      right(event, 1.55);
    });
    tap(this.okBtn, okItem);
  }
}
