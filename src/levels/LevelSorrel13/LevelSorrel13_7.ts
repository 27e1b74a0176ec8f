import { turnTo } from '../../engine/actions.ts';
import {
  ask,
  type Bounds,
  display,
  goTo,
  level,
  Node,
  pull,
  right,
  TypedAnswer,
  whollyInFrame,
} from '../../level/words.ts';

/** Three of the ten cartons lie under others. */
export class LevelSorrel13_7 extends level({ milkArr: [Node], bag: Node, offer: Node, answer: TypedAnswer }) {
  openTouch() {
    const { milkArr, bag, offer } = this;
    // Nothing may lie on the answer.
    const within: Bounds = (place, thing) => place.y > -230 && whollyInFrame(place, thing);
    pull([...milkArr, bag, offer], { within });
    ask(this.answer, 10, spot => {
      for (const [index, milk] of milkArr.entries()) {
        display(milk, 'moo');
        milk.run(turnTo(0.3, 0));
        goTo(milk, { x: ((index % 5) - 2) * 108, y: index < 5 ? 190 : 10 }, 0.3);
      }
      right(spot);
    });
  }
}
