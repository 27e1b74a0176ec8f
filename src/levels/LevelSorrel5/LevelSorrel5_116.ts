import { blink, repeat, sequence, wait } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import {
  between,
  carrying,
  gripped,
  level,
  listen,
  Node,
  nothing,
  right,
  type TouchEvent,
  tap,
  whollyInArea,
  wield,
  wrong,
  zoom,
} from '../../level/words.ts';

const areNear = ({ touches: [one, other] }: TouchEvent) => other && distance(one.location, other.location) <= 150;

/** From afar one can't see its entrance. And its top can be pulled down, to see who is behind it. */
export class LevelSorrel5_116 extends level({
  desert: Node,
  mountain: Node,
  mountainCheckNode: Node,
  mountainTopNode: Node,
  door: Node,
  ghost: Node,
  key: Node,
}) {
  openTouch() {
    const { mountain, mountainCheckNode: pyramid, mountainTopNode: top, door, ghost } = this;
    ghost.run(repeat(sequence(blink(1, 3), wait(4))));
    wield(this.key, nothing, { back: 'never' });

    const enter = () => {
      door.active = true;
      right(pyramid);
    };
    // Who enlarges the whole picture is just as right.
    for (const by of [pyramid, this.desert]) zoom(mountain, { by, least: 0.7, most: 1.1, until: 1, zoomed: enter });
    tap(pyramid, wrong, { at: 'release', still: true });

    const carry = gripped(pyramid, 2, carrying([pyramid], { within: whollyInArea() }));
    listen(pyramid, { move: event => areNear(event) && carry(event) });
    const lower = carrying([pyramid], { along: 'y', within: between({ yMin: -260, yMax: pyramid.y }) });
    listen(top, { move: gripped(pyramid, 1, lower) }, { shared: true });
  }
}
