import { decoy, display, drag, dragDecoy, goTo, halfRight, level, Node, outOf, right } from '../../level/words.ts';

/** The one who swims where nobody may is the swimmer on the sign. */
export class LevelSorrel17_9 extends level({ ban1: Node, ban2: Node, circle: Node, swim: Node, tiles: Node }) {
  openTouch() {
    dragDecoy(this.ban1, this.ban2);
    decoy(this.circle);
    drag(
      this.swim,
      outOf(this.circle.children[0]),
      () => {
        display(this.swim, 'dry');
        display(this.circle, 'whole');
        goTo(this.swim, this.tiles);
        right(this.circle);
      },
      { miss: halfRight },
    );
  }
}
