import { scaleTo } from '../../engine/actions.ts';
import { host, isByteDance } from '../../host/host.ts';
import {
  display,
  drag,
  goHome,
  goTo,
  level,
  Node,
  nothing,
  press,
  right,
  rub,
  settleAt,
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
      this.after(0.3, () => goTo(diamond, { x: 0, y: -220 }, 0.6));
    };
    const isBehindGlass = ({ x, y }: Node) => Math.abs(x) < 280 && y > -420 && y < -100;
    drag(diamond, isBehindGlass, found, { tap: found, miss: nothing });

    const fallOut = () => {
      display(girl2, 'caught');
      diamond.run(scaleTo(0.3, 1));
      settleAt(diamond, { x: girl2.x, y: -24 });
      goHome(diamond, 1);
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
