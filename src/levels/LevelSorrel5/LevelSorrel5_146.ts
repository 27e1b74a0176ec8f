import { decoy, display, drag, level, Node, right, spread, takenOff, vanish } from '../../level/words.ts';

/** A suit of armour is too heavy for one finger. */
export class LevelSorrel5_146 extends level({ girl: Node, coat: Node, stored: Node }) {
  openTouch() {
    const { girl, coat } = this;
    decoy(girl);
    const undress = () => {
      vanish(coat);
      display(girl, 'light');
      this.after(0.1, () => (this.stored.active = true));
      right(girl);
    };
    drag(coat, takenOff, undress, { fingers: 2 });
    // It may also be pulled open.
    spread(coat, undress);
  }
}
