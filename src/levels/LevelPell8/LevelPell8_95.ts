import { Sprite } from '../../engine/sprite.ts';
import { display, drag, goTo, inSight, lastOf, level, Node, overlap, right, scaled } from '../../level/words.ts';

/** Whatever lies in the water lifts it. Only without it one sees which glass holds most. */
export class LevelPell8_95 extends level({ goods: Node, cup_2_s: Node, crow: Node }) {
  openTouch() {
    const waters = [...this.cup_2_s.children];
    // The glasses aren't full.
    const isDry = (thing: Node) => !waters.some(water => overlap(thing, scaled(water.worldBox, 1, 0.8)));
    const compare = lastOf(3, () => {
      display(this.crow, 'crow_2');
      right(waters[2], 1.55);
    });
    this.goods.children.forEach((thing, index) => {
      let wet = true;
      drag(
        thing,
        () => !wet || isDry(thing),
        event => {
          if (!wet) return;
          wet = false;
          // It doesn't hang in the air, but lies on the table before its glass.
          goTo(thing, { x: waters[index].x, y: -320 }, 0.2);
          waters[index].get(Sprite)!.fillStart = 0.2 * index - 0.7;
          compare(event);
        },
        inSight,
      );
    });
  }
}
