import type { TouchEvent } from '../../engine/touches.ts';
import { decoy, display, level, listen, Node, right, spread, swipe, tapDecoy, went, wrong } from '../../level/words.ts';

/** A banana is peeled from its top down to its foot, here the rim of the cup. */
export class LevelSorrel17_111 extends level({ banana: Node, checkTop: Node, runner: Node, cup: Node }) {
  openTouch() {
    const { banana, checkTop, runner } = this;
    decoy(runner, this.cup);
    tapDecoy(banana);
    // Whoever pulls it to his mouth hears that it has its peel on.
    const isForHim = (event: TouchEvent) => went(event, 'left') > Math.max(went(event, 'down'), 55);
    listen(checkTop, { release: event => isForHim(event) && wrong(event) });
    const peel = () => {
      display(banana, 'banana2');
      display(runner, 'treated');
      right(banana);
    };
    swipe(checkTop, 'down', event => isForHim(event) || peel(), { distance: 120, at: 'move' });
    // Two fingers draw the peel apart.
    spread(checkTop, peel, { distance: 160 });
  }
}
