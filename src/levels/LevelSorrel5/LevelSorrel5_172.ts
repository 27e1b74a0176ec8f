import {
  animate,
  drag,
  dragDecoy,
  level,
  Node,
  onto,
  pinch,
  right,
  tap,
  vanishInto,
  wrong,
} from '../../level/words.ts';

/** The axe is of rubber and the hammer full of air, but glass as thin as this breaks between two fingers. */
export class LevelSorrel5_172 extends level({
  axe: Node,
  props: Node,
  pear: Node,
  bottle: Node,
  bottleNode: Node,
  ghost: Node,
}) {
  openTouch() {
    const { bottle, pear, ghost } = this;
    dragDecoy(this.axe, this.props);
    drag(pear, onto(bottle), () => vanishInto(pear, bottle));
    tap(bottle, wrong, { shared: true });
    pinch(this.bottleNode, () => {
      animate(bottle, ['bottle2', 'bottle3', 'bottle4'], 0.8);
      right(bottle, 2);
      // Somebody lives in there, and comes out with a full mouth.
      if (pear.state.isNotMove) this.after(0.8, () => (ghost.active = true));
    });
  }
}
