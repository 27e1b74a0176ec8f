import { distance } from '../../engine/geometry.ts';
import { type Act, between, display, drag, level, Node, progress, right, wrong } from '../../level/words.ts';

/** Water between them, in pixels, that keeps a cold to itself. */
const GAP = 6;

/** Where the middle of a ring may be, or it would lie on the edge of the pool. */
const WATER = between({ xMin: -180, xMax: 180, yMin: -300, yMax: 190 });

const touch = (one: Node, other: Node) => distance(one.position, other.position) <= (one.width + other.width) / 2 + GAP;

/** One of the five has a cold: no two swimming rings may touch. Each that drifts away is a step, and still not enough. */
export class LevelSorrel18_4 extends level({
  circle1: Node,
  circle2: Node,
  circle3: Node,
  circle4: Node,
  circle5: Node,
}) {
  openTouch() {
    const rings = [this.circle1, this.circle2, this.circle3, this.circle4, this.circle5];
    const areApart = () => rings.every((ring, place) => !rings.slice(place + 1).some(other => touch(ring, other)));
    const drift: Act = event => {
      if (!rings.some(ring => ring !== event.current && touch(ring, event.current))) progress(event);
      wrong(event);
    };
    const relax: Act = event => {
      display(this.circle1, 'circle1_glad');
      display(this.circle2, 'circle2_glad');
      display(this.circle5, 'circle5_glad');
      right(event);
    };
    drag(rings, areApart, relax, { within: WATER, back: 'never', miss: drift });
  }
}
