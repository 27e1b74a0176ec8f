import { call, hide, moveBy, sequence, wobble } from '../../engine/actions.ts';
import {
  type Act,
  decoy,
  display,
  drag,
  goTo,
  level,
  liesLeft,
  liesRight,
  Node,
  overlap,
  right,
  standsOnHead,
  tap,
  tilt,
  vibrate,
  wrong,
} from '../../level/words.ts';

/** All bottles are full, but one has no lid: whoever stands the world on its head has an empty one. */
export class LevelPell8_94 extends level({ bottle: Node, cup_1: Node, cup_2: Node, coke: Node, firefly: Node }) {
  openTouch() {
    const { cup_1: jar, cup_2: water, firefly } = this;
    let isEmpty = false;
    decoy(this.bottle, this.coke);
    const moveIn: Act = event => {
      display(jar, 'lit');
      goTo(firefly, jar, 0.5);
      right(event, 1.55);
    };
    tap(jar, event => (isEmpty ? moveIn : wrong)(event));
    // Nobody minds if the firefly is carried there.
    drag(firefly, () => isEmpty && overlap(firefly, jar), moveIn);
    const emptied = call(() => {
      isEmpty = true;
    });
    // On its side the jar only slops.
    const slop = () => water.running() || water.run(wobble(0.5, 5, 2));
    const pours: typeof standsOnHead = reading => {
      if (liesLeft(reading) || liesRight(reading)) slop();
      return standsOnHead(reading);
    };
    tilt(pours, () => {
      vibrate();
      water.run(sequence(moveBy(1, 0, 800), hide(), emptied));
    });
  }
}
