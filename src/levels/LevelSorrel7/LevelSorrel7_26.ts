import { display, drag, encloses, goTo, level, Node, right, rub } from '../../level/words.ts';

/** She hangs upside down, so she only has to come lower: then all of her face is in the tank. */
export class LevelSorrel7_26 extends level({ girl: Node, face: Node, water: Node, faceCheckNode: Node }) {
  openTouch() {
    const { girl, face, water, faceCheckNode } = this;
    rub(water, 10, () => display(water, 'water2'));
    const isUnder = () => encloses(water.worldBox, faceCheckNode.worldBox);
    drag(girl, isUnder, () => {
      right(girl);
      face.active = true;
      display(girl, 'clean');
      goTo(girl, { x: water.x - 58, y: water.y + 210 }, 0.3);
    });
  }
}
