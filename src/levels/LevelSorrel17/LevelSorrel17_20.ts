import {
  display,
  drag,
  dragDecoy,
  keepTouches,
  level,
  Node,
  onto,
  right,
  tapDecoy,
  wrongTap,
} from '../../level/words.ts';

/** The ox is tied up, so the grass has to come to him. */
export class LevelSorrel17_20 extends level({ grass: Node, ox: Node, stone: Node, tree: Node }) {
  openTouch() {
    const { grass, ox } = this;
    keepTouches(ox);
    tapDecoy(this.tree);
    dragDecoy(this.stone);
    drag(
      grass,
      onto(ox),
      () => {
        grass.active = false;
        display(ox, 'ox2');
        right(ox);
      },
      { miss: wrongTap },
    );
  }
}
