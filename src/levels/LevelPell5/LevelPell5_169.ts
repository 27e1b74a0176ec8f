import { call, sequence, turnTo } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import type { Reading } from '../../engine/motion.ts';
import {
  bearing,
  carrying,
  inSight,
  isTurned,
  level,
  listen,
  Node,
  OneFinger,
  overlap,
  right,
  standsOnHead,
  standsUpright,
  stir,
  type TouchEvent,
  turnAlong,
  whilePlaying,
} from '../../level/words.ts';

/**
 * The top of a card leans towards the finger, and all the more the further out it is; the foot does when the finger lifts
 * that over the middle.
 */
function lean(card: Node, { touch: { start, location } }: TouchEvent) {
  const middle = card.worldPoint();
  const liftsFoot = start.y < middle.y && location.y > middle.y;
  const reach = distance(middle, location) / (card.height / 2);
  const missing = bearing(middle, location) + (liftsFoot ? 270 : 90) - card.rotation;
  card.rotation += (((missing + 460) % 360) - 100) * Math.min(1, reach);
  if (isTurned(card, [160, 200])) card.rotation = 180;
}

/** The nearest way until it lies straight, and then goes on. */
const fall = (card: Node, fallen: () => void) =>
  card.run(sequence(turnTo(0.1, 180 * Math.round(card.rotation / 180)), call(fallen)));

/** Upside down, a nine is a six: each card is stood on its head first, or all with the phone. Then they are pulled apart. */
export class LevelPell5_169 extends level({ digitals: Node }) {
  private isOnHead = false;

  openTouch() {
    this.setAccelerometerEnabled(true);
    const isSix = (card: Node) => isTurned(card, this.isOnHead ? [-1, 1] : [179, 181]);
    const cards = this.digitals.children;
    const judge = whilePlaying(event => {
      if (!cards.every(isSix)) return;
      const heaped = cards.filter(card => cards.some(other => other !== card && overlap(card, other)));
      if (heaped.length) return heaped.forEach(stir);
      right(event);
      if (this.isOnHead) turnAlong(this.digitals, 180);
    });
    for (const card of cards) {
      const carry = carrying([card], inSight);
      const hand = new OneFinger().only({
        move: event => (isSix(card) ? carry(event) : lean(card, event)),
        // Nothing stays askew: it falls over, or back, and stirs, for there is more to it.
        release: event => fall(card, () => (isSix(card) ? judge(event) : stir(card))),
      });
      listen(card, hand);
    }
  }

  onAccelerometerChange(reading: Reading) {
    if (standsOnHead(reading)) this.isOnHead = true;
    else if (standsUpright(reading)) this.isOnHead = false;
  }
}
