import { easeInOut, moveTo } from '../../engine/actions.ts';
import { click, display, inTurn, level, Node, right, swipe, tap, wrong } from '../../level/words.ts';

/** It neither opens by a tap nor swings: its right door slides into the wall. */
export class LevelSorrel14_19 extends level({ wardrobe1: Node, wardrobe2: Node, child: Node }) {
  openTouch() {
    const { wardrobe1, wardrobe2 } = this;
    tap(wardrobe1, wrong, { at: 'release' });
    const open = inTurn(click, () => {
      wardrobe2.run(moveTo(0.8, 146, 0, easeInOut));
      this.after(0.5, () => display(this.child, 'amazed'));
      right(wardrobe1, 2.2);
    });
    swipe(wardrobe2, 'right', open, { distance: 121 });
  }
}
