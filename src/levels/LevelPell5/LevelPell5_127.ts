import { distance } from '../../engine/geometry.ts';
import { display, inSight, level, listen, Node, pull, right, settle, tap, vanish, wrong } from '../../level/words.ts';

/** The quacking doesn't come out of the crate, but from behind it. */
export class LevelPell5_127 extends level({ duck: Node, box: Node }) {
  openTouch() {
    const { duck, box } = this;
    tap(duck, event => {
      display(duck, 'found');
      vanish(box);
      right(event, 1.55);
    });
    pull(box, inSight);
    listen(box, {
      start: () => settle(box),
      release: event => distance(box, box.state.startPos!) < 10 && wrong(event),
    });
  }
}
