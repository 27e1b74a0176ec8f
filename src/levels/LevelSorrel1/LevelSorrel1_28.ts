import { moveTo, sequence } from '../../engine/actions.ts';
import { ask, between, click, level, listen, Node, NumberPad, pan, pull, right } from '../../level/words.ts';

/** So far the pond can be pushed aside, and so fast it shows both of its ends when all ducks are counted. */
const REACH = 140;
const SPEED = 300;

/** Three ducks hide behind something, and two beyond the edges of the picture. */
export class LevelSorrel1_28 extends level({ duckArray: [Node], layer: Node, pad: NumberPad, ok: Node }) {
  openTouch() {
    const { layer } = this;
    pan(layer, { within: between({ xMin: -REACH, xMax: REACH }) });
    pull(this.duckArray.slice(0, 3), {
      within: between({ xMin: -280, xMax: 280, yMin: -125, yMax: 240 }),
    });
    listen(this.ok, { start: click });
    ask(this.pad, 5, spot => {
      const end = layer.x > 0 ? REACH : -REACH;
      const first = moveTo(Math.abs(end - layer.x) / SPEED, end, 0);
      layer.run(sequence(first, moveTo((2 * REACH) / SPEED, -end, 0), moveTo(REACH / SPEED, 0, 0)));
      right(spot, 2);
    });
  }
}
