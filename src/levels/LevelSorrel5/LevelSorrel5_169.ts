import { turnTo } from '../../engine/actions.ts';
import { decoy, display, hold, level, listen, Node, right, tap, whilePlaying } from '../../level/words.ts';

/** The bear has nobody to play with. Whoever holds it long enough can copy it. */
export class LevelSorrel5_169 extends level({ seesaw: Node, bear1: Node, bear2: Node, copyBt: Node }) {
  openTouch() {
    const { seesaw, bear1, bear2, copyBt } = this;
    decoy(bear1);
    const look = (picture: string) => whilePlaying(() => display(bear1, picture));
    listen(bear1, { start: look('curious'), release: look('bear') });
    hold(bear1, 1.5, () => {
      copyBt.active = true;
    });
    tap(copyBt, event => {
      for (const bear of [bear1, bear2]) display(bear, 'happy');
      bear2.active = true;
      copyBt.active = false;
      seesaw.run(turnTo(0.3, 0));
      right(event);
    });
  }
}
