import {
  animate,
  drag,
  dragDecoy,
  goHome,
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
  man: Node,
  bottle: Node,
  bottleNode: Node,
  ghost: Node,
}) {
  openTouch() {
    const { axe, props, man, bottle, pear, ghost } = this;
    dragDecoy(axe, props);
    drag(pear, onto(bottle), () => vanishInto(pear, bottle));
    // The strongman only shows how, and the cushions are soft.
    tap([man, bottle], wrong, { at: 'release', still: false, shared: true });
    const squeeze = () => {
      // A finger beside the bottle may have taken one along.
      for (const tool of [axe, props]) goHome(tool);
      animate(bottle, ['bottle2', 'bottle3', 'bottle4'], 0.8);
      right(bottle, 2);
      // Somebody lives in there, and comes out with a full mouth.
      if (pear.state.isNotMove) this.after(0.8, () => (ghost.active = true));
    };
    // Fingers that land on the sides of the bottle have no long way.
    pinch(this.bottleNode, squeeze, { travel: 25 });
  }
}
