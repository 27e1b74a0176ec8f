import { moveBy } from '../../engine/actions.ts';
import {
  type Act,
  display,
  drag,
  lastOf,
  level,
  Node,
  nothing,
  press,
  progress,
  right,
  swipe,
  takenOff,
  vanish,
  wrong,
} from '../../level/words.ts';

/** A balloon with too much luggage. Some of it is hidden in her trousers, and she won't part with them before. */
export class LevelSorrel5_308 extends level({
  balloon: Node,
  girl: Node,
  bag: Node,
  necklace: Node,
  pants: Node,
  money: Node,
  jewelry: Node,
}) {
  openTouch() {
    const { balloon, girl, bag, necklace, pants, money, jewelry } = this;
    press(girl, wrong);
    const lighter = lastOf(4, () => {
      display(girl, 'glad');
      balloon.run(moveBy(1, 0, 90));
      right(girl);
    });
    drag([bag, necklace, money], takenOff, event => {
      vanish(event.current);
      lighter(event);
    });
    const arePocketsEmpty = () => money.state.isNotMove === true;
    const takeOff: Act = event => {
      vanish(pants);
      jewelry.active = true;
      lighter(event);
    };
    const turnOut: Act = event => {
      if (money.active || arePocketsEmpty()) return;
      display(pants, 'pants2');
      money.active = true;
      progress(event);
    };
    // Whichever way one tugs at them, the pockets come out.
    swipe(pants, ['down', 'up', 'left', 'right'], turnOut, { distance: 40, tap: nothing });
    drag(pants, takenOff, takeOff, { within: arePocketsEmpty });
  }
}
