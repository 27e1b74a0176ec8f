import { display, drag, halfRight, inArea, level, Node, overlap, right, stayAt, wrong } from '../../level/words.ts';

/** Nobody has to turn round: they only have to change places, and look at each other. */
export class LevelSorrel17_329 extends level({ man1: Node, man2: Node }) {
  openTouch() {
    const { man1, man2 } = this;
    // Their noses may still touch.
    const faceToFace = () => man2.x - man1.x >= 90;
    const greet = () => {
      right({ x: 0, y: man1.y });
      display(man1, 'glad1');
      display(man2, 'glad2');
      stayAt(man1, { x: -95, y: man1.y });
      stayAt(man2, { x: 95, y: man2.y });
    };
    drag([man1, man2], faceToFace, greet, {
      along: 'x',
      within: inArea,
      back: 'never',
      // He may only be on his way past the other one.
      miss: event => (overlap(man1, man2) ? halfRight : wrong)(event),
    });
  }
}
