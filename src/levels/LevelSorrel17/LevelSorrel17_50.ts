import { jumpTo, scaleTo, together } from '../../engine/actions.ts';
import { level, Node, right, tap, tapDecoy } from '../../level/words.ts';

/** The lowest in the tower is a sticker, and a sticker is on top of everything. */
export class LevelSorrel17_50 extends level({ paper: Node, sticker: Node }) {
  openTouch() {
    tapDecoy(this.paper);
    tap(
      this.sticker,
      () => {
        right(this.sticker);
        this.sticker.run(together(jumpTo(0.6, -72, 236, 90), scaleTo(0.6, 0.5)));
      },
      { still: true },
    );
  }
}
