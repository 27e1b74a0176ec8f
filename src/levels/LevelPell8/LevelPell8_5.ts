import { call, moveTo, sequence } from '../../engine/actions.ts';
import {
  type Act,
  animate,
  between,
  decoy,
  display,
  forAWhile,
  level,
  Node,
  nothing,
  right,
  tap,
  wield,
  wrong,
} from '../../level/words.ts';

/** The tortoise loses every race; but whose nose is over the line has won, and a neck can be stretched. */
export class LevelPell8_5 extends level({
  btn: Node,
  destination: Node,
  rabbit: Node,
  tortoise: Node,
  head: Node,
}) {
  openTouch() {
    const { btn, destination, rabbit, tortoise, head } = this;
    const runner = tortoise.parent!;
    decoy(tortoise, rabbit, destination);
    const end = call(() => wrong(tortoise));
    const race = () => {
      animate(rabbit, ['rabbit_1', 'rabbit_2'], 0.5, { wrapMode: 'loop' });
      animate(tortoise, ['tortoise_1', 'tortoise_2'], 0.5, { wrapMode: 'loop' });
      runner.run(moveTo(2, destination.x - 200, runner.y));
      rabbit.run(sequence(moveTo(2, destination.x, rabbit.y), end));
    };
    tap(btn, () => forAWhile(2.1, [rabbit, tortoise, runner], race));

    const stretch: Act = event => {
      if (head.x <= 210) return;
      display(head, 'proud');
      display(rabbit, 'beaten');
      right(event, 2);
    };
    wield(head, stretch, { along: 'x', within: between({ xMin: 86, xMax: 219 }), miss: nothing });
  }
}
