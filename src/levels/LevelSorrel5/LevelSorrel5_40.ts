import {
  display,
  displayFor,
  drag,
  goTo,
  halfRight,
  level,
  Node,
  onceIn,
  onto,
  overlap,
  press,
  pull,
  right,
  type TouchEvent,
  whollyInArea,
  wrong,
} from '../../level/words.ts';

const others = ['card2', 'card3', 'card4'];
const anyOther = () => others[Math.floor(others.length * Math.random())];

/** As long as the conjurer sees which card is turned, it is a wrong one. Her own scarf covers her eyes. */
export class LevelSorrel5_40 extends level({
  money: Node,
  card1: Node,
  card2: Node,
  card3: Node,
  card4: Node,
  desk: Node,
  eyeNode: Node,
}) {
  private open = new Set<Node>();

  openTouch() {
    const { money, desk, eyeNode } = this;
    const cards = [this.card1, this.card2, this.card3, this.card4];
    const close = () => {
      this.open.clear();
      for (const card of cards) display(card, 'cardBG');
    };
    drag(money, onto(eyeNode), () => goTo(money, eyeNode), { miss: close });
    press(cards, this.turnOver);

    const { y } = desk;
    const inRoom = whollyInArea();
    pull(desk, { within: (place, node) => !this.isBlind() && place.y <= y && inRoom(place, node) });
  }

  private isBlind = () => overlap(this.money, this.eyeNode);

  /** She puts another card there. As long as she does, no other one can be turned. */
  private change = onceIn(0.7, event => {
    wrong(event);
    // Until the puzzled face has gone, nobody sees what she has put there.
    displayFor(1.6, event.current, anyOther());
  });

  /** The second card that she doesn't see is the right one. */
  private turnOver = (event: TouchEvent) => {
    const { open } = this;
    const { current: card } = event;
    if (open.has(card)) return;
    if (!this.isBlind()) return this.change(event);
    open.add(card);
    display(card, open.size === 2 ? 'card1' : anyOther());
    if (open.size === 2) return right(this.desk);
    halfRight(event);
  };
}
