import { moveTo, scaleTo, sequence, together } from '../../engine/actions.ts';
import { decoy, display, level, Node, right, tap } from '../../level/words.ts';

/** Around the bends to the terminus: places in the tunnel, how long it takes to get there, and which way it looks by then. */
const way: [seconds: number, x: number, y: number, heading: 1 | -1][] = [
  [0.2, 180, 114, 1],
  [0.2, 180, -76, -1],
  [0.4, -180, -76, -1],
  [0.2, -180, -276, 1],
  [0.4, 30, -276, 1],
];

/** In Chinese, "at what time" also means "how many dots": one touches them, the next one on the way first. */
export class LevelPell8_103 extends level({ subway: Node, clock: Node, role: Node, redPoints: Node }) {
  openTouch() {
    const { subway, clock, role } = this;
    const red = [...this.redPoints.children];
    decoy(subway, clock);
    tap(red.slice(), event => {
      // The one whose turn it is swells.
      if (event.current !== red[0]) return red[0]?.run(sequence(scaleTo(0.3, 1.35), scaleTo(0.3, 1)));
      display(event.current, 'point_1');
      red.shift();
      if (red.length) return;
      const legs = way.map(([seconds, x, y, heading]) => together(moveTo(seconds, x, y), scaleTo(seconds, heading, 1)));
      subway.run(sequence(...legs));
      display(role, 'glad');
      display(clock, 'three');
      right(event, 1.55);
    });
  }
}
