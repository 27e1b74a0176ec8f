import type { Reading } from '../../engine/motion.ts';
import { display, level, Node, press, right, tilt, vibrate, wrong } from '../../level/words.ts';

const liesFlat = ({ x, y, z }: Reading) => Math.abs(x) < 0.1 && Math.abs(y) < 0.17 && Math.abs(z) > 0.955;

/** She doesn't mean the phone in the picture. */
export class LevelRusk4_28 extends level({ phone: Node, cake: Node, grandma: Node }) {
  openTouch() {
    const { phone, cake, grandma } = this;
    press([phone, cake, grandma], wrong);
    const eat = () => {
      vibrate();
      display(phone, 'phone_asleep');
      display(grandma, 'grandma_glad');
      right(this.node);
    };
    tilt(liesFlat, eat, 1);
  }
}
