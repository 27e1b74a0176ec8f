import {
  display,
  drag,
  goTo,
  inSight,
  isSeen,
  level,
  Node,
  nothing,
  off,
  onto,
  right,
  tapDecoy,
  vanishInto,
} from '../../level/words.ts';

/** Somebody sleeps under the map who can make any dried fish disappear, brought to it or not. */
export class LevelSorrel13_98 extends level({ map: Node, cat: Node, fish: Node, stone: Node, barrel: Node }) {
  openTouch() {
    const { map, cat, fish } = this;
    // Out of the picture: anywhere else it would hang in the air.
    const aside = { x: -480, y: map.y + 60 };
    const eat = () => {
      goTo(map, aside, 0.4);
      display(cat, 'awake');
      vanishInto(fish, { x: cat.x - 70, y: cat.y }, 0.6);
      right(cat);
    };
    drag(map, off(cat), eat, { miss: nothing });
    drag(fish, onto(cat), eat, inSight);
    // Its tail looks out.
    drag(cat, () => isSeen(cat, map), eat, { ...inSight, miss: nothing, tap: nothing });
    tapDecoy(this.stone, this.barrel);
  }
}
