import { distance } from '../../engine/geometry.ts';
import { display, dragDecoy, goTo, inSight, level, loose, Node, press, right } from '../../level/words.ts';

/** The one that plays him a trick hides behind his back. */
export class LevelPellIP1_9 extends level({ fish: Node, wolf: Node, fish_2: Node, fish_3: Node, fish_4: Node }) {
  /** Where he sits in the end, unless he swims. */
  protected readonly seat?: { x: number; y: number };

  openTouch() {
    const { fish, wolf, fish_2, fish_3, fish_4 } = this;
    dragDecoy(fish_2, fish_3, fish_4);
    // What peeps out comes forward, so that no finger on it meets a tail.
    const { x, y } = wolf;
    const uncover = () => {
      if (distance(wolf, { x, y }) > 40) fish.depth = 1;
    };
    loose(wolf, { ...inSight, moved: uncover });
    press(fish, event => {
      display(wolf, 'angry');
      if (this.seat) {
        // There he sits on the quay, and it swims behind him again.
        fish.depth = 0;
        goTo(wolf, this.seat);
      }
      right(event, 1.5);
    });
  }
}
