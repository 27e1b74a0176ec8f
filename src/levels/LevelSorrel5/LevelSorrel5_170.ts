import { decoy, dragDecoy, level, Node, press, right } from '../../level/words.ts';

/** Nothing is more like the dog's right ear than its left one. */
export class LevelSorrel5_170 extends level({ dog: Node, circle: Node, fan: Node, leaf: Node, rag: Node }) {
  openTouch() {
    decoy(this.dog);
    dragDecoy(this.fan, this.leaf, this.rag);
    press(this.circle, event => {
      this.circle.opacity = 255;
      right(event);
    });
  }
}
