import { inArea, level, Node, nothing, right, tap, wield } from '../../level/words.ts';
import { earnByVideo, giveKeys } from '../../utils/rewards.ts';
import { ShareUtil } from '../../utils/ShareUtil.ts';

/** "The button below" lies below the one that everybody sees. */
export class LevelSorrel17_101 extends level({ next: Node, share: Node, video: Node }) {
  openTouch() {
    const watch = () => earnByVideo('LevelTipscards', () => giveKeys());
    wield(this.video, nothing, { within: inArea, back: 'never', tap: watch, miss: nothing });
    tap(this.share, () => ShareUtil.share('default'));
    tap(this.next, right);
  }
}
