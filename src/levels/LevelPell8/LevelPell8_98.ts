import { scaleTo } from '../../engine/actions.ts';
import { type Act, boxesMeet, drag, dragDecoy, goTo, level, Node, right, wrong, zoom } from '../../level/words.ts';

/** The missing slice is there, but too small for the gap until two fingers draw it larger. */
export class LevelPell8_98 extends level({ shapes: Node, colliderNode: Node }) {
  openTouch() {
    const [pizza, slice, ...others] = this.shapes.children;
    const by = this.colliderNode;
    const full = 1.1;
    dragDecoy(pizza, ...others);
    // In the gap it may also grow.
    const fit: Act = event => {
      if (slice.scale < 0.85 * full || !boxesMeet(slice, pizza)) return;
      slice.run(scaleTo(0.2, full));
      goTo(slice, { x: -97.5, y: 208 }, 0.5);
      right(event, 1.55);
    };
    zoom(slice, { by, least: 0.1, most: full, fingers: 2, zoomed: fit });
    drag(slice, () => boxesMeet(slice, pizza), fit, {
      by,
      fingers: 1,
      miss: event => event.touch.rests && wrong(event),
    });
  }
}
