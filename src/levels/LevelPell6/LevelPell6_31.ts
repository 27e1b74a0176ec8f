import { scaleTo } from '../../engine/actions.ts';
import { level, Node, right, tap, wrong, zoom } from '../../level/words.ts';

/** A little friend (小朋友) is what two fingers make of a big one. */
export class LevelPell6_31 extends level({ gf: Node, collider: Node }) {
  openTouch() {
    const { gf, collider } = this;
    tap(collider, wrong, { at: 'release' });
    const shrunk = () => {
      gf.run(scaleTo(0.3, 0.1));
      right(gf, 2);
    };
    zoom(gf, { by: collider, least: 0.1, onlyShrinks: true, until: 0.15, zoomed: shrunk });
  }
}
