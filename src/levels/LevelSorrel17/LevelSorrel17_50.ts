import { jumpTo } from '../../engine/actions.ts';
import { display, level, Node, right, tap, tapDecoy } from '../../level/words.ts';

/** The lowest in the tower is a sticker, and a sticker is on top of everything. */
export class LevelSorrel17_50 extends level({ paper: Node, sticker: Node }) {
  openTouch() {
    tapDecoy(this.paper);
    tap(
      this.sticker,
      () => {
        right(this.sticker);
        display(this.paper, 'landed');
        this.sticker.run(jumpTo(0.6, -70, 178, 60));
      },
      { still: true },
    );
  }
}
