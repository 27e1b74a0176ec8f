import { call, moveTo, place, sequence, wait } from '../../engine/actions.ts';
import {
  decoy,
  display,
  eachTilt,
  grip,
  isHidden,
  level,
  liesRight,
  Node,
  pull,
  right,
  settle,
  solved,
  tilt,
  vibrate,
  wrong,
} from '../../level/words.ts';

/** As far to the right the things slide on the table. */
const SLID = 159;

/** Tilted alone, everything slides. A finger on the envelope holds it back, and only the letter comes out. */
export class LevelSorrel7_3 extends level({ envelope: Node, letter: Node, card: Node }) {
  openTouch() {
    const { envelope, letter, card } = this;
    decoy(card);
    settle(card, letter, envelope);
    const moved = () => letter.moveTo(letter.x, envelope.y);
    pull(envelope, { fingers: 2, along: 'y', moved });
    const isHeld = grip(envelope);
    const slide = eachTilt(liesRight, () => isHeld() || envelope.running() || this.slideAll());
    tilt(
      reading => {
        slide(reading);
        return isHeld() && !envelope.running() && liesRight(reading);
      },
      () => this.slideOut(),
    );
  }

  private slideOut() {
    const { envelope, letter } = this;
    solved();
    vibrate();
    display(envelope, 'emptied');
    const tick = call(() => right(letter));
    letter.run(sequence(moveTo(1, SLID, envelope.y), tick));
  }

  /** Also the card, when the envelope was pushed over it. They come back, and it can be tried anew. */
  private slideAll() {
    const { envelope, letter, card } = this;
    const { y } = envelope;
    const things = isHidden(card, envelope) ? [card, letter, envelope] : [letter, envelope];
    for (const thing of things) thing.run(sequence(moveTo(1, SLID, y), wait(0.2), place(thing.state.startPos!.x, y)));
    wrong(envelope);
  }
}
