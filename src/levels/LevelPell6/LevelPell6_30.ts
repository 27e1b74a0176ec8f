import { call, sequence, wobble } from '../../engine/actions.ts';
import {
  type Act,
  display,
  forAWhile,
  goTo,
  level,
  Node,
  press,
  pull,
  right,
  tap,
  whollyInArea,
  wrong,
} from '../../level/words.ts';

/** Nobody said which barbell: there is a light one under the button. */
export class LevelPell6_30 extends level({ egg: Node, barbell_big: Node, barbell_small: Node, btn: Node }) {
  openTouch() {
    const { egg, barbell_big, barbell_small, btn } = this;
    const heave: Act = event => {
      const giveUp = call(() => wrong(event));
      forAWhile(1.1, [egg, barbell_big], () => {
        display(egg, 'egg2');
        barbell_big.run(sequence(wobble(1, 2, 6), giveUp));
      });
    };
    press([egg, barbell_big], heave);
    pull(btn, { within: whollyInArea() });
    tap(btn, heave, { at: 'end', still: true });
    tap(barbell_small, event => {
      display(egg, 'egg3');
      display(barbell_small, 'lifted');
      goTo(barbell_small, egg.children[0], 0);
      right(event, 1.5);
    });
  }
}
