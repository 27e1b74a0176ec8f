import { click, display, level, Node, right, type TouchEvent } from '../../level/words.ts';
import { ShareUtil } from '../../utils/ShareUtil.ts';

/** It looks like one of those pages that want to be shared; whoever waits may skip it. */
export class LevelSorrel14_21 extends level({ btn1: Node, btn2: Node, table: Node }) {
  openTouch() {
    this.after(5, () => {
      this.btn2.active = true;
    });
  }

  onClickShare() {
    ShareUtil.share('default', this.levelIndex);
  }

  onClickSkip(event: TouchEvent) {
    click();
    display(this.table, 'feast');
    right(event);
    // Nobody needs them any more.
    this.btn1.active = false;
    this.btn2.active = false;
  }
}
