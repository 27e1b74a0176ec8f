import { boxesMeet, drag, dragDecoy, goTo, level, Node, right, wrong, zoom } from '../../level/words.ts';

/** The missing slice is there, but too small for the gap until two fingers draw it larger. */
export class LevelPell8_98 extends level({ shapes: Node, colliderNode: Node }) {
  openTouch() {
    const [pizza, slice, ...others] = this.shapes.children;
    const by = this.colliderNode;
    const full = 1.1;
    dragDecoy(pizza, ...others);
    zoom(slice, { by, least: 0.1, most: full, fingers: 2 });
    drag(
      slice,
      () => slice.scale > 0.9 * full && boxesMeet(slice, pizza),
      event => {
        slice.scale = full;
        goTo(slice, { x: -97.7, y: 208.2 }, 0.5);
        right(event, 1.55);
      },
      { by, fingers: 1, miss: event => event.touch.rests && wrong(event) },
    );
  }
}
