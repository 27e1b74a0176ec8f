import { easeInOut, moveTo } from '../../engine/actions.ts';
import { click, display, halfRight, inTurn, level, Node, right, swipe, tap, went, wrong } from '../../level/words.ts';

/** It neither opens by a tap nor swings: its right door slides into the wall, and the left one is stuck. */
export class LevelSorrel14_19 extends level({ wardrobe1: Node, wardrobe2: Node, child: Node }) {
  openTouch() {
    const { wardrobe1, wardrobe2 } = this;
    // Pulled aside it only leans: the right idea, at the wrong door.
    tap(wardrobe1, event => (went(event, 'left') > 40 ? halfRight : wrong)(event), { at: 'release' });
    const open = inTurn(click, () => {
      wardrobe2.run(moveTo(0.8, 146, 0, easeInOut));
      this.after(0.5, () => display(this.child, 'amazed'));
      right(wardrobe1, 2.2);
    });
    swipe(wardrobe2, 'right', open, { distance: 121 });
  }
}
