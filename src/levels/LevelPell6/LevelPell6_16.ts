import { type Act, decoy, display, knock, level, Node, press, right, wrong } from '../../level/words.ts';

/** What has been caught is in the barrel, which has no lid: three knocks open it. */
export class LevelPell6_16 extends level({ river: Node, bucket: Node, angler: Node }) {
  openTouch() {
    const { river, bucket, angler } = this;
    decoy(river);
    press(angler, wrong);
    let cracks = 0;
    const counted = (taps: number) => {
      cracks = Math.max(cracks, taps);
      if (taps) display(bucket, ['cracked_1', 'cracked_2', 'bucket2'][cracks - 1]);
    };
    const found: Act = event => {
      display(angler, 'amazed');
      right(event, 1.55);
    };
    knock(bucket, 3, found, { counted });
  }
}
