import { scaleTo } from '../../engine/actions.ts';
import {
  display,
  drag,
  goHome,
  inSight,
  level,
  loose,
  Node,
  onto,
  press,
  right,
  stayAt,
  wrong,
} from '../../level/words.ts';

/** Where they sit in the lantern. */
const SEATS = [
  { x: -14, y: -28 },
  { x: 14, y: 0 },
  { x: -14, y: 28 },
];

/** Fireflies in her lantern light up the way home, one after the other. One of them hides. */
export class LevelSorrel7_59 extends level({
  bg: Node,
  girl: Node,
  people: Node,
  stone: Node,
  girlCheckNode: Node,
  glowwormArr: [Node],
}) {
  openTouch() {
    const { bg, girl, people, stone, girlCheckNode, glowwormArr } = this;
    press([girl, people], wrong);
    loose(stone, inSight);
    const nights = ['bg2', 'bg3'];
    for (const [index, firefly] of glowwormArr.entries())
      drag(firefly, onto(girl), () => {
        const { x, y } = SEATS[index];
        girl.adopt(firefly);
        stayAt(firefly, { x: girlCheckNode.x + x, y: girlCheckNode.y + y }, 0.1);
        firefly.run(scaleTo(0.1, 0.5));
        const night = nights.shift();
        if (night) return display(bg, night);
        bg.active = false;
        goHome(stone);
        display(girl, 'glad');
        right(this.node);
      });
  }
}
