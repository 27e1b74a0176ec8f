import { turnTo } from '../../engine/actions.ts';
import { type Act, display, hold, level, Node, press, right, tap, whileHeld, wrong } from '../../level/words.ts';

/** The bear has nobody to play with. Whoever holds it long enough can copy it. */
export class LevelSorrel5_169 extends level({ seesaw: Node, plank: Node, bear1: Node, bear2: Node, copyBt: Node }) {
  openTouch() {
    const { seesaw, plank, bear1, bear2, copyBt } = this;
    press([bear1, plank], wrong);
    const look = (picture: string) => () => display(bear1, picture);
    whileHeld(bear1, look('curious'), look('bear'));
    // A finger at the other end is company only as long as it stays there.
    const lean = (degrees: number) => () => seesaw.run(turnTo(0.2, degrees));
    whileHeld(plank, lean(-seesaw.rotation), lean(seesaw.rotation));
    hold(bear1, 1.5, () => {
      copyBt.active = true;
    });
    const copy: Act = event => {
      for (const bear of [bear1, bear2]) display(bear, 'happy');
      bear2.active = true;
      copyBt.active = false;
      seesaw.run(turnTo(0.3, 0));
      right(event);
    };
    // Some draw the copy over to the empty seat.
    tap(copyBt, copy, { at: 'release', still: false });
  }
}
