import { distance } from '../../engine/geometry.ts';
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
  type TouchEvent,
} from '../../level/words.ts';

/** Upside down, a nine is a six. */
const isSix = (card: Node) => card.rotation === 180;

/** The top of a card leans towards the finger, and all the more the further out it is. */
function lean(card: Node, { touch: { location } }: TouchEvent) {
  const middle = card.worldPoint();
  const reach = distance(middle, location) / (card.height / 2);
  const missing = bearing(middle, location) + 90 - card.rotation;
  card.rotation += (((missing + 460) % 360) - 100) * Math.min(1, reach);
  if (isTurned(card, [160, 200])) card.rotation = 180;
}

/** Each nine has to be stood on its head first, then they are pulled apart. */
export class LevelPell5_169 extends level({ digitals: Node }) {
  openTouch() {
    const cards = this.digitals.children;
    const areApart = () => cards.every(card => cards.every(other => other === card || !overlap(card, other)));
    for (const card of cards) {
      const carry = carrying([card], inSight);
      const hand = new OneFinger().only({
        move: event => (isSix(card) ? carry(event) : lean(card, event)),
        release: event => cards.every(isSix) && areApart() && right(event),
      });
      listen(card, hand);
    }
  }
}
