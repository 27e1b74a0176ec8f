import { call, jumpTo, scaleTo, sequence, together } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import {
  drag,
  dragDecoy,
  inTurn,
  isSeen,
  lastOf,
  level,
  Node,
  onto,
  press,
  right,
  stayAt,
  vanish,
  wield,
  wrong,
} from '../../level/words.ts';

/** From the first missing step to the last, as seen from the middle of the gap. */
const STEPS = [
  { x: -110, y: -135 },
  { x: -38, y: -50 },
  { x: 34, y: 35 },
  { x: 106, y: 120 },
];

/** The stairs up to the tea house are broken, but clouds may lie in the gap as well. */
export class LevelSorrel7_57 extends level({
  boy: Node,
  face: Node,
  bubble: Node,
  door: Node,
  girl: Node,
  quickcloud: Node,
  wing: Node,
  cloudCheckNode: Node,
  cloudArr: [Node],
}) {
  openTouch() {
    const { boy, face, bubble, door, girl, cloudCheckNode, cloudArr } = this;
    const gaps = STEPS.map(({ x, y }) => ({ x: cloudCheckNode.x + x, y: cloudCheckNode.y + y }));
    dragDecoy(this.quickcloud, this.wing);
    const peep = () => (face.active = isSeen(girl, door));
    const close = () => (face.active = false);
    wield(door, peep, { fingers: 2, miss: inTurn(close, wrong) });
    press([boy, girl], wrong);
    const climb = () => {
      const jumps = gaps.map(({ x, y }, index) => together(jumpTo(0.3, x, y, 80), scaleTo(0.3, 0.9 - index / 10)));
      const arrive = () => {
        vanish(door);
        face.active = true;
        bubble.active = true;
      };
      boy.run(sequence(...jumps, call(arrive)));
      right(this.node, 2.2);
    };
    const done = lastOf(cloudArr.length, climb);
    const free = new Set(gaps);
    for (const cloud of cloudArr)
      drag(cloud, onto(cloudCheckNode), event => {
        const [nearest] = [...free].sort((a, b) => distance(cloud, a) - distance(cloud, b));
        free.delete(nearest);
        stayAt(cloud, nearest, 0);
        done(event);
      });
  }
}
