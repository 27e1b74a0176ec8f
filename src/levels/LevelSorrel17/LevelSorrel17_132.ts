import { scaleTo } from '../../engine/actions.ts';
import { ask, display, goTo, level, Node, NumberPad, pull, right } from '../../level/words/sorrel.ts';

/** What gleams there comes out, and belongs into the glass. */
export class LevelSorrel17_132 extends level({ lips: Node, teeth: Node, glass: Node, pad: NumberPad }) {
  openTouch() {
    pull(this.teeth);
    ask(this.pad, 2, spot => {
      display(this.lips, 'counted');
      goTo(this.teeth, this.glass);
      this.teeth.run(scaleTo(0.2, 0.5));
      right(spot);
    });
  }
}
