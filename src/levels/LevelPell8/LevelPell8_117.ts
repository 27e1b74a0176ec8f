import { call, hide, repeat, sequence, turnBy } from '../../engine/actions.ts';
import { display, level, Node, right, solved, tap, undisturbed, wrong } from '../../level/words.ts';

/** No joke makes the ape laugh. But somebody who hangs from a branch can't guard his armpit. */
export class LevelPell8_117 extends level({ orangutan: Node, orangutan_3_hand: Node, collider: Node }) {
  openTouch() {
    const { orangutan, orangutan_3_hand: feather, collider } = this;
    const touched = undisturbed((event, over) => {
      if (event.current === collider) {
        solved();
        display(orangutan, 'orangutan_3_1');
        feather.active = true;
        const laugh = call(() => {
          display(orangutan, 'orangutan_4');
          right(event, 2);
        });
        feather.run(
          sequence(
            turnBy(0.5, 15),
            turnBy(0.5, -30),
            repeat(sequence(turnBy(0.5, 30), turnBy(0.5, -30)), 2),
            hide(),
            laugh,
          ),
        );
        return;
      }
      display(orangutan, 'orangutan_2');
      this.after(0.5, () => {
        display(orangutan, 'orangutan_1');
        wrong(event);
        over();
      });
    });
    tap([orangutan, collider], touched);
  }
}
