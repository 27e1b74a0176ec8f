import { call, moveTo, sequence } from '../../engine/actions.ts';
import {
  type Act,
  animate,
  type Bounds,
  between,
  decoy,
  display,
  goHome,
  level,
  Node,
  nothing,
  right,
  settle,
  tap,
  undisturbed,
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
    let racing = false;
    settle(rabbit, runner);
    decoy(tortoise, rabbit, destination);
    const race = undisturbed((_event, over) => {
      const end = call(() => {
        racing = false;
        display(rabbit, 'rabbit_1');
        display(tortoise, 'tortoise_1');
        goHome(rabbit, 0);
        goHome(runner, 0);
        wrong(tortoise);
        over();
      });
      racing = true;
      animate(rabbit, ['rabbit_1', 'rabbit_2'], 0.5, { wrapMode: 'loop' });
      animate(tortoise, ['tortoise_1', 'tortoise_2'], 0.5, { wrapMode: 'loop' });
      runner.run(moveTo(2, destination.x - 200, runner.y));
      rabbit.run(sequence(moveTo(2, destination.x, rabbit.y), end));
    });
    tap(btn, race);

    const reach = between({ xMin: 86, xMax: 219 });
    const stretch: Act = event => {
      if (head.x <= 210) return;
      display(head, 'proud');
      display(rabbit, 'beaten');
      right(event, 2);
    };
    const within: Bounds = (place, node) => !racing && reach(place, node);
    wield(head, stretch, { along: 'x', within, miss: nothing });
  }
}
