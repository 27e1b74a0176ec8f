import {
  type Act,
  display,
  drag,
  inArea,
  level,
  Node,
  overlap,
  progress,
  right,
  stayAt,
  wrong,
} from '../../level/words.ts';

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
    const miss: Act = event => {
      // He is only on his way past the other one.
      if (overlap(man1, man2)) progress(event);
      wrong(event);
    };
    drag([man1, man2], faceToFace, greet, { along: 'x', within: inArea, back: 'never', miss });
  }
}
