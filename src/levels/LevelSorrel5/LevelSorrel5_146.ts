import { decoy, display, drag, level, Node, right, takenOff, vanish } from '../../level/words.ts';

/** A suit of armour is too heavy for one finger. */
export class LevelSorrel5_146 extends level({ girl: Node, coat: Node, stored: Node }) {
  openTouch() {
    const { girl, coat } = this;
    decoy(girl);
    drag(
      coat,
      takenOff,
      () => {
        vanish(coat);
        display(girl, 'light');
        this.after(0.1, () => (this.stored.active = true));
        right(girl);
      },
      { fingers: 2 },
    );
  }
}
