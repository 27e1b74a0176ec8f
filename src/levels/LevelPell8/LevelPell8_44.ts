import { Label } from '../../engine/label.ts';
import {
  display,
  drag,
  goHome,
  level,
  Node,
  overlap,
  progress,
  right,
  type TouchEvent,
  wrong,
} from '../../level/words.ts';

/** Which gifts lie on one string. */
const strings = [
  [0, 1, 2],
  [0, 3, 6],
  [4, 5, 6],
  [2, 3, 4],
];

const labelOn = (gift: Node) => gift.getBelow(Label)!;

/** Seven numbers on four strings: when two of them change places, every string has the same sum. */
export class LevelPell8_44 extends level({ gifts: Node, role: Node }) {
  openTouch() {
    const gifts = this.gifts.children;
    const sum = (string: number[]) => string.reduce((sum, place) => sum + Number(labelOn(gifts[place]).text), 0);
    const isEven = () => new Set(strings.map(sum)).size === 1;
    const numbers = () => gifts.map(gift => labelOn(gift).text).join();
    const atFirst = numbers();
    const swap = (event: TouchEvent, others: Node[]) => {
      goHome(event.current, 0);
      const one = labelOn(event.current);
      for (const another of others.map(labelOn)) {
        [one.text, another.text] = [another.text, one.text];
        if (!isEven()) continue;
        display(this.role, 'glad');
        return right(event, 1.55);
      }
      // Whoever has swapped the wrong ones has to undo that first.
      if (numbers() === atFirst) progress(event);
      wrong(event);
    };
    /** With all that it touches, one after the other. */
    const touched = (gift: Node) => {
      const others = gifts.filter(other => other !== gift && overlap(gift, other));
      return others.length > 0 && others;
    };
    drag(gifts, touched, swap);
  }
}
