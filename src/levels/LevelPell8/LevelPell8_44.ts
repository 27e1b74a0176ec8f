import { Label } from '../../engine/label.ts';
import { display, drag, goHome, level, Node, onto, right, type TouchEvent, wrong } from '../../level/words.ts';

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
    const swap = (event: TouchEvent, other: Node) => {
      const [one, another] = [event.current, other].map(labelOn);
      [one.text, another.text] = [another.text, one.text];
      goHome(event.current, 0);
      if (new Set(strings.map(sum)).size > 1) return wrong(event);
      display(this.role, 'glad');
      right(event, 1.55);
    };
    drag(gifts, onto(...gifts), swap);
  }
}
