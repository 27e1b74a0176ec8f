import { between, display, level, loose, Node, press, pull, right, rub, wrong } from '../../level/words.ts';

/** So far down two fingers pull the blanket, and never over her face … */
const LENGTH = 103;
/** … and so far a single one: enough to see some toes. */
const GLIMPSE = 35;

/** She lies the wrong way round, so the soles that one can tickle are up by the pillow. */
export class LevelSorrel5_312 extends level({ couple: Node, face: Node, footCheckNode: Node, blanket: Node }) {
  openTouch() {
    const { couple, face, footCheckNode, blanket } = this;
    press(couple, wrong);
    const wake = () => {
      display(face, 'face2');
      right(face);
    };
    rub(footCheckNode, 10, wake);
    const downBy = (length: number) => between({ yMin: blanket.y - length, yMax: blanket.y });
    loose(blanket, { fingers: 2, along: 'y', within: downBy(LENGTH) });
    pull(blanket, { fingers: 1, along: 'y', within: downBy(GLIMPSE) });
  }
}
