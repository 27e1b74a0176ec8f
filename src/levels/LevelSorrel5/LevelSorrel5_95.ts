import { ask, display, knock, level, Node, NumberPad, nothing, press, right, wrong } from '../../level/words.ts';

/** The number stands on the inside of the door, and whoever knocks long enough gets to see it. */
export class LevelSorrel5_95 extends level({ door: Node, giggle: Node, seeker: Node, pad: NumberPad }) {
  openTouch() {
    const { door, giggle, seeker } = this;
    press(seeker, wrong);
    const open = () => {
      giggle.active = false;
      display(door, 'door2');
      display(seeker, 'glad');
    };
    const counted = (taps: number) => {
      if (taps > 0) giggle.active = true;
      giggle.scale = 1 + 0.15 * taps;
    };
    knock(door, 4, open, { counted, pause: nothing, spent: nothing });
    ask(this.pad, 13, spot => {
      open();
      right(spot);
    });
  }
}
