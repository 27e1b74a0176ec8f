import { decoy, display, inTurn, level, Node, right, stir, swipe, tap, wrong } from '../../level/words.ts';

/** From this side both look well. A finger can turn them round. */
export class LevelIP2_32 extends level({ rabbit: Node, mouse: Node }) {
  openTouch() {
    const { rabbit, mouse } = this;
    let isOK = false;
    const turnMouse = () => {
      isOK = true;
      display(mouse, 'mouse_back');
    };
    swipe(rabbit, ['left', 'right'], () => display(rabbit, 'rabbit_back'), { tap: () => stir(rabbit) });
    swipe(mouse, ['left', 'right'], turnMouse, { tap: () => stir(mouse) });
    const comfort = inTurn(() => display(mouse, 'mouse_glad'), right);
    decoy(rabbit);
    tap(mouse, event => (isOK ? comfort(event) : wrong(event)));
  }
}
