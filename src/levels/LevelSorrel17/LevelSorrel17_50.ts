import { jumpTo } from '../../engine/actions.ts';
import { level, Node, right, tap, tapDecoy } from '../../level/words.ts';

/** The lowest in the tower is a sticker, and a sticker is on top of everything. */
export class LevelSorrel17_50 extends level({ paper: Node, sticker: Node }) {
  openTouch() {
    tapDecoy(this.paper);
    tap(
      this.sticker,
      () => {
        right(this.sticker);
        this.sticker.run(jumpTo(0.6, -72, 240, 60));
      },
      { still: true },
    );
  }
}
