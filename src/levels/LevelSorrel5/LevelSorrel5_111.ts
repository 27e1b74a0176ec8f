import { pull, whollyInFrame } from '../../level/words.ts';
import { KeyInPocket } from './KeyInPocket.ts';

/** The haunted house is locked. Two hands can lift its door aside, and see who waits behind it. */
export class LevelSorrel5_111 extends KeyInPocket {
  protected delay = 2;

  openTouch() {
    super.openTouch();
    pull(this.door, { fingers: 2, within: whollyInFrame });
  }
}
