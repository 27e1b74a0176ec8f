import { almost, display, drag, goHome, goTo, isSeen, level, Node, right, type Spot } from '../../level/words.ts';
import { glimpsed } from './glimpsed.ts';

/** Whoever paints a picture signs it, but the proof hangs on the wall behind it, and may as well be pulled out. */
export class LevelPell7_12 extends level({ pic1: Node, pic2: Node, pic3: Node, proof: Node, painter: Node }) {
  openTouch() {
    const { pic1, pic2, pic3, proof, painter } = this;
    const prove = (spot: Spot) => {
      right(spot, 2);
      goTo(pic1, { x: 130, y: -296 });
      goHome(proof);
      display(painter, 'proud');
    };
    const isProven = () => isSeen(proof, pic1);
    const moved = glimpsed(proof, pic1);
    drag([pic1, pic2, pic3], isProven, event => prove(event), { moved });
    drag(proof, isProven, () => prove(pic1), { moved, tap: almost(proof) });
  }
}
