import { call, hide, repeat, sequence, turnBy, wait } from '../../engine/actions.ts';
import { display, forAWhile, level, Node, right, solved, tap, wrong } from '../../level/words.ts';

/** No joke makes the ape laugh. But somebody who hangs from a branch can't guard his armpit. */
export class LevelPell8_117 extends level({ orangutan: Node, orangutan_3_hand: Node, collider: Node }) {
  openTouch() {
    const { orangutan, orangutan_3_hand: feather, collider } = this;
    tap(orangutan, event => {
      const bored = call(() => wrong(event));
      forAWhile(0.6, [orangutan], () => {
        display(orangutan, 'orangutan_2');
        orangutan.run(sequence(wait(0.5), bored));
      });
    });
    tap(collider, event => {
      const laugh = call(() => {
        display(orangutan, 'orangutan_4');
        right(event, 2);
      });
      const toAndFro = repeat(sequence(turnBy(0.5, 30), turnBy(0.5, -30)), 2);
      solved();
      display(orangutan, 'orangutan_3_1');
      feather.active = true;
      feather.run(sequence(turnBy(0.5, 15), turnBy(0.5, -30), toAndFro, hide(), laugh));
    });
  }
}
