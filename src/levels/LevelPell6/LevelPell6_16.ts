import { type Act, decoy, display, inTurn, lastOf, level, Node, press, right, tap, wrong } from '../../level/words.ts';

/** What has been caught is in the barrel, which has no lid: three knocks open it. */
export class LevelPell6_16 extends level({ river: Node, bucket: Node, angler: Node }) {
  openTouch() {
    const { river, bucket, angler } = this;
    decoy(river);
    press(angler, wrong);
    const states = ['cracked_1', 'cracked_2', 'bucket2'];
    const crack = () => display(bucket, states.shift()!);
    const found: Act = event => {
      display(angler, 'amazed');
      right(event, 1.55);
    };
    // It stays cracked, so one may take one's time.
    tap(bucket, inTurn(crack, lastOf(3, found)));
  }
}
