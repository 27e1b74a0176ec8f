import type { Reading } from '../../engine/motion.ts';
import { decoy, display, level, Node, press, right, swipe, wrong } from '../../level/words.ts';

/** So far a phone lies on its side when a flame reaches the next candle. */
const ON_ITS_SIDE = 8 / 9;

const isLit = (fire: Node) => fire.opacity === 255;
const light = (fire: Node) => (fire.opacity = 255);

/** Only the middle wick still glows. Flames rise, so the phone has to lie on one side and then on the other. */
export class LevelSorrel5_250 extends level({ girl: Node, cake: Node, table: Node, fireArr: [Node] }) {
  openTouch() {
    const { cake, table } = this;
    const [, middle] = this.fireArr;
    decoy(this.girl, cake);
    press(middle, event => {
      if (isLit(middle)) return wrong(event);
      light(middle);
      display(cake, 'burning');
    });
    swipe(table, 'down', () => display(table, 'table2'), { fingers: 2 });
    swipe(table, 'up', () => display(table, 'table1'));
    this.setAccelerometerEnabled(true);
  }

  onAccelerometerChange({ x }: Reading) {
    const { fireArr, girl } = this;
    const [left, middle, farRight] = fireArr;
    for (const fire of fireArr) if (isLit(fire)) fire.rotation = -90 * x;
    if (this.gameOver || !isLit(middle)) return;
    if (x >= ON_ITS_SIDE) light(left);
    if (x <= -ON_ITS_SIDE) light(farRight);
    if (!fireArr.every(isLit)) return;
    display(girl, 'glad');
    right(this.node);
  }
}
