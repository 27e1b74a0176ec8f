import { between, display, drag, goTo, isHidden, level, Node, nothing, right, rub, swipe } from '../../level/words.ts';

/** She hangs upside down, so she only has to come lower: then all of her face is in the tank. */
export class LevelSorrel7_26 extends level({ girl: Node, face: Node, water: Node, faceCheckNode: Node }) {
  openTouch() {
    const { girl, face, water, faceCheckNode } = this;
    rub(water, 10, () => display(water, 'water2'));
    const isUnder = () => isHidden(faceCheckNode, water);
    const wash = () => {
      right(girl);
      face.active = true;
      display(girl, 'clean');
      goTo(girl, { x: water.x - 58, y: water.y + 210 }, 0.3);
    };
    // Her head comes no deeper than the bottom of the tank.
    drag(girl, isUnder, wash, { within: between({ yMin: water.y - 50 }) });
    // Whoever lifts the tank up to her means the same.
    swipe(water, 'up', wash, { distance: 120, tap: nothing });
  }
}
