import { decoy, display, inTurn, level, Node, nothing, right, swipe, tap, wrong } from '../../level/words.ts';

/** From this side both look well. A finger can turn them round. */
export class LevelIP2_32 extends level({ rabbit: Node, mouse: Node }) {
  openTouch() {
    const { rabbit, mouse } = this;
    let isOK = false;
    const turnMouse = () => {
      isOK = true;
      display(mouse, 'mouse_back');
    };
    swipe(rabbit, ['left', 'right'], () => display(rabbit, 'rabbit_back'), { tap: nothing });
    swipe(mouse, ['left', 'right'], turnMouse, { tap: nothing });
    const comfort = inTurn(() => display(mouse, 'mouse_glad'), right);
    decoy(rabbit);
    tap(mouse, event => (isOK ? comfort(event) : wrong(event)));
  }
}
