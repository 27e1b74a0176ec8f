import type { TouchEvent } from '../../engine/touches.ts';
import { decoy, display, level, listen, Node, right, swipe, tapDecoy, went, wrong } from '../../level/words.ts';

/** A banana is peeled from its top down to its foot, here the rim of the cup. */
export class LevelSorrel17_111 extends level({ banana: Node, checkTop: Node, runner: Node, cup: Node }) {
  openTouch() {
    const { banana, checkTop, runner } = this;
    decoy(runner, this.cup);
    tapDecoy(banana);
    // Whoever pulls it to his mouth hears that it has its peel on.
    const isForHim = (event: TouchEvent) => went(event, 'left') > Math.max(went(event, 'down'), 55);
    listen(checkTop, { release: event => isForHim(event) && wrong(event) });
    swipe(
      checkTop,
      'down',
      event => {
        if (isForHim(event)) return;
        display(banana, 'banana2');
        display(runner, 'treated');
        right(banana);
      },
      { distance: 120, at: 'move' },
    );
  }
}
