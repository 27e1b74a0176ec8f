import { decoy, display, isHidden, isSeen, level, Node, pull, right, tap, vanish } from '../../level/words.ts';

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
    const showWay = () => {
      right(carprint);
      vanish(maskTouchMove, 0.5);
      display(this.santa, 'home');
    };
    pull(maskTouchMove, { moved: () => isSeen(carprint, maskTouchMove) && showWay() });
    // Or one points at as much of the tracks as one has found.
    tap(carprint, () => isHidden(carprint, maskTouchMove) || showWay());
  }
}
