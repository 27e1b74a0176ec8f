import { moveBy } from '../../engine/actions.ts';
import { display, goHome, level, Node, pull, right, spread, tap, whollyInArea, wrong } from '../../level/words.ts';

/** Neither chick lets go of the sweet, but two fingers can tear it in half. */
export class LevelSorrel17_4 extends level({ chicken1: Node, chicken2: Node, mainLayer: Node }) {
  openTouch() {
    const { chicken1, chicken2, mainLayer } = this;
    for (const chick of [chicken1, chicken2]) tap(chick, wrong, { at: 'end', still: true, shared: true });
    pull(mainLayer, { within: whollyInArea(), fingers: 1 });
    const tear = () => {
      goHome(mainLayer);
      chicken1.run(moveBy(0.1, -30, 0));
      chicken2.run(moveBy(0.1, 30, 0));
      for (const chick of [chicken1, chicken2]) display(chick, 'glad');
      right(mainLayer);
    };
    spread(mainLayer, tear, { distance: 270, travel: 0, along: 'x' });
  }
}
