import { type Act, display, drag, goHome, goTo, isSeen, level, Node, right } from '../../level/words.ts';
import { glimpsed } from './glimpsed.ts';

/** Whoever paints a picture signs it, but the proof hangs on the wall behind it, and may as well be pulled out. */
export class LevelPell7_12 extends level({ pic1: Node, pic2: Node, pic3: Node, proof: Node, painter: Node }) {
  openTouch() {
    const { pic1, pic2, pic3, proof, painter } = this;
    const prove: Act = event => {
      goTo(pic1, { x: 130, y: -296 });
      goHome(proof);
      display(painter, 'proud');
      right(event, 2);
    };
    drag([pic1, pic2, pic3, proof], () => isSeen(proof, pic1), prove, { moved: glimpsed(proof, pic1) });
  }
}
