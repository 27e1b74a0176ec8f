import { sequence, turnBy, wait } from '../../engine/actions.ts';
import { drag, level, Node, onto, right, stayAt, tap, wrong } from '../../level/words.ts';

/** A frown above the eyes is a smile for whoever sits across the table; to turn the plate is no use. */
export class LevelSorrel17_97 extends level({ face: Node, smile: Node, checkNode: Node }) {
  openTouch() {
    const { face, smile, checkNode } = this;
    tap(face, wrong, { at: 'release' });
    drag(smile, onto(checkNode), () => {
      right(checkNode, 2.2);
      stayAt(smile, checkNode);
      this.after(0.3, () => {
        face.adopt(smile);
        face.run(sequence(wait(0.2), turnBy(0.7, 180)));
      });
    });
  }
}
