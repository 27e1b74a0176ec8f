import { moveBy, scaleTo, together } from '../../engine/actions.ts';
import { host, isByteDance } from '../../host/host.ts';
import { display, level, Node, press, right, tilt, wrong } from '../../level/words.ts';

/** So strong is a jolt, in squares of gravity: not all hosts tell it alike. */
const jolt = () => (isByteDance() ? 2 : host.kind === 'qq' ? 4 : 8);

/** None of them gives it back, but a good shake makes it fall out of the cook's hat. */
export class LevelSorrel5_8 extends level({ girl1: Node, girl2: Node, girl3: Node, diamond: Node }) {
  openTouch() {
    const { girl2, diamond } = this;
    press([this.girl1, girl2, this.girl3], wrong);
    press(diamond, () => right(diamond, 2.3));

    const enough = jolt();
    let jolts = 0;
    tilt(
      ({ x, y, z }) => x * x + y * y + z * z > enough && ++jolts === 2,
      () => {
        display(girl2, 'caught');
        diamond.run(together(moveBy(1, 0, -150), scaleTo(0.3, 1)));
      },
    );
  }
}
