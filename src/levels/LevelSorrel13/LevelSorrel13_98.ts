import { display, drag, level, Node, nothing, off, right, tapDecoy, vanishInto } from '../../level/words.ts';

/** Somebody sleeps under the map who can make any dried fish disappear. */
export class LevelSorrel13_98 extends level({ map: Node, cat: Node, fish: Node, stone: Node, barrel: Node }) {
  openTouch() {
    const { map, cat, fish } = this;
    drag(
      map,
      off(cat),
      () => {
        display(cat, 'awake');
        vanishInto(fish, { x: cat.x - 70, y: cat.y }, 0.6);
        right(cat);
      },
      { miss: nothing },
    );
    tapDecoy(fish, this.stone, this.barrel);
  }
}
