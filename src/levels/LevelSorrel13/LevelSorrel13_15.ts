import { jumpBy } from '../../engine/actions.ts';
import {
  decoy,
  display,
  flick,
  level,
  listen,
  Node,
  right,
  type TouchEvent,
  tapDecoy,
  went,
} from '../../level/words.ts';

/** The arrow doesn't only say which side is up: whoever follows it quickly opens the parcel. */
export class LevelSorrel13_15 extends level({ box: Node, boy: Node, checkNode: Node }) {
  openTouch() {
    const { box, boy, checkNode } = this;
    decoy(box, boy);
    tapDecoy(checkNode);
    const isFar = (event: TouchEvent) => went(event, 'up') > 80;
    flick(checkNode, 'up', 20, event => {
      if (!isFar(event)) return;
      display(box, 'box2');
      display(boy, 'boy2');
      right(box);
    });
    // Who was too slow sees that something is alive in there.
    const hop = jumpBy(0.3, 0, 0, 24);
    listen(checkNode, { release: event => isFar(event) && !box.running() && box.run(hop) });
  }
}
