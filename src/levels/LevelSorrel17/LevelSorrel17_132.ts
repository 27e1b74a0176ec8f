import { scaleTo } from '../../engine/actions.ts';
import {
  ask,
  between,
  display,
  drag,
  level,
  Node,
  NumberPad,
  nothing,
  onto,
  right,
  stayAt,
} from '../../level/words.ts';

/** What gleams there comes out, and belongs into the glass. */
export class LevelSorrel17_132 extends level({ lips: Node, teeth: Node, glass: Node, pad: NumberPad }) {
  openTouch() {
    const soak = () => {
      stayAt(this.teeth, this.glass);
      this.teeth.run(scaleTo(0.2, 0.34));
    };
    const above = { within: between({ yMin: -160 }) };
    drag(this.teeth, onto(this.glass), soak, { ...above, tap: nothing, miss: nothing, back: 'never' });
    ask(this.pad, 2, spot => {
      display(this.lips, 'counted');
      soak();
      right(spot);
    });
  }
}
