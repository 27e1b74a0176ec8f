import { decoy, display, drag, level, Node, off, right, vanish } from '../../level/words/write.ts';

/** A suit of armour is too heavy for one finger. */
export class LevelSorrel5_146 extends level({ girl: Node, coat: Node }) {
  openTouch() {
    const { girl, coat } = this;
    decoy(girl);
    drag(
      coat,
      off(girl),
      () => {
        vanish(coat);
        display(girl, 'light');
        right(girl);
      },
      { fingers: 2 },
    );
  }
}
