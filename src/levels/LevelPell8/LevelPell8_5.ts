import { call, moveTo, sequence } from '../../engine/actions.ts';
import {
  type Act,
  animate,
  between,
  decoy,
  display,
  endShow,
  forAWhile,
  inSight,
  level,
  Node,
  nothing,
  overlap,
  right,
  tap,
  wield,
  wrong,
} from '../../level/words.ts';

/** The tortoise loses every race; but whose nose is over the line has won: a neck can be stretched, or the line comes to it. */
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
    decoy(tortoise, rabbit);
    const end = call(() => wrong(tortoise));
    const race = () => {
      animate(rabbit, ['rabbit_1', 'rabbit_2'], 0.5, { wrapMode: 'loop' });
      animate(tortoise, ['tortoise_1', 'tortoise_2'], 0.5, { wrapMode: 'loop' });
      runner.run(moveTo(2, destination.x - 200, runner.y));
      rabbit.run(sequence(moveTo(2, destination.x, rabbit.y), end));
    };
    tap(btn, () => forAWhile(2.1, [rabbit, tortoise, runner], race));

    const cross: Act = event => {
      endShow();
      display(head, 'proud');
      display(rabbit, 'beaten');
      right(event, 2);
    };
    const stretch: Act = event => head.x > 210 && cross(event);
    wield(head, stretch, { along: 'x', within: between({ xMin: 86, xMax: 219 }), miss: nothing });
    const bring: Act = event => overlap(destination, head) && cross(event);
    wield(destination, bring, { along: 'x', ...inSight, tap: wrong, miss: nothing });
  }
}
