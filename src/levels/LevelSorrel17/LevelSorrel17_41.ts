import { decoy, display, isSeen, level, Node, pull, right, vanish } from '../../level/words.ts';

/** Santa came by sledge, and a low cloud hides its tracks. */
export class LevelSorrel17_41 extends level({
  footprint1: Node,
  footprint2: Node,
  carprint: Node,
  maskTouchMove: Node,
  santa: Node,
}) {
  openTouch() {
    const { carprint, maskTouchMove } = this;
    decoy(this.footprint1, this.footprint2);
    pull(maskTouchMove, {
      moved: () => {
        if (!isSeen(carprint, maskTouchMove)) return;
        right(carprint);
        vanish(maskTouchMove, 0.5);
        display(this.santa, 'home');
      },
    });
  }
}
