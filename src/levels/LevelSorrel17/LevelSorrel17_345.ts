import { moveTo, scaleTo, together } from '../../engine/actions.ts';
import { display, drag, level, Node, nothing, onto, right, tap, wrong, zoom } from '../../level/words.ts';

/** Rowing takes for ever; two fingers bring the island near, and so does one that pulls it to the boat. */
export class LevelSorrel17_345 extends level({ boating: Node, island: Node, river: Node, checkNode: Node }) {
  openTouch() {
    const { boating, island, river, checkNode } = this;
    const arrive = () => {
      display(boating, 'landed');
      right(boating);
    };
    const home = island.position;
    const near = () => {
      island.run(together(scaleTo(0.3, 1), moveTo(0.3, home.x, home.y)));
      arrive();
    };
    zoom(island, { by: checkNode, least: 0.3, most: 1.1, until: 1, zoomed: arrive });
    drag(island, onto(boating), near, { fingers: 1, shared: true, tap: nothing, miss: nothing });
    tap(river, wrong, { at: 'end', still: true, shared: true });
    // To pull at the boat is rowing, too.
    tap(boating, wrong, { at: 'release', shared: true });
  }
}
