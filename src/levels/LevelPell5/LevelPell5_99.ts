import { decoy, display, gripTogether, level, Node, press, right, wrong } from '../../level/words.ts';

/** Two of the three can be eaten, so two fingers are needed. */
export class LevelPell5_99 extends level({ pan: Node, pear: Node, pudding: Node, guest: Node }) {
  openTouch() {
    const { pan, pear, pudding, guest } = this;
    decoy(pan);
    press(guest, wrong);
    const served = () => {
      display(guest, 'glad');
      right(pudding, 1.55);
    };
    gripTogether([pear, pudding], served, { letGo: wrong });
  }
}
