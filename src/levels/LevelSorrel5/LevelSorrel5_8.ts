import { moveTo, scaleTo, sequence, together, wait } from '../../engine/actions.ts';
import { host, isByteDance } from '../../host/host.ts';
import {
  display,
  drag,
  level,
  Node,
  nothing,
  press,
  right,
  rub,
  tilt,
  unlisten,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** So strong is a jolt, in squares of gravity: not all hosts tell it alike. */
const jolt = () => (isByteDance() ? 2 : host.kind === 'qq' ? 4 : 8);

/** None of them gives it back, but a good shake makes the cook drop it. */
export class LevelSorrel5_8 extends level({ girl1: Node, girl2: Node, girl3: Node, diamond: Node }) {
  openTouch() {
    const { girl2, diamond } = this;
    press([this.girl1, this.girl3], wrong);
    const found = () => {
      right(diamond, 2.3);
      // It goes back onto its cushion.
      diamond.run(sequence(wait(0.3), moveTo(0.6, 0, -220)));
    };
    const isBehindGlass = () => diamond.y < -100;
    drag(diamond, isBehindGlass, found, { tap: found, back: 'never', miss: nothing });

    const fallOut = () => {
      display(girl2, 'caught');
      diamond.run(together(moveTo(1, girl2.x, -24), scaleTo(0.3, 1)));
      unlisten(girl2);
      press(girl2, wrong);
    };
    // A finger can shake her, too.
    rub(girl2, 6, fallOut, { pulled: wrongTap });

    const enough = jolt();
    let jolts = 0;
    tilt(({ x, y, z }) => x * x + y * y + z * z > enough && ++jolts === 2, fallOut);
  }
}
