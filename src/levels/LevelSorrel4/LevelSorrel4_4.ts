import {
  between,
  display,
  drag,
  dragDecoy,
  goHome,
  inArea,
  level,
  Node,
  nothing,
  onto,
  overlap,
  pan,
  right,
  tap,
  wrong,
} from '../../level/words.ts';
import { jelly } from './jelly.ts';

/** What hangs here belongs to a doll and to a dog. Her own dress waits beyond the left edge. */
export class LevelSorrel4_4 extends level({
  mainLayer: Node,
  dress: Node,
  iron: Node,
  machine: Node,
  sign: Node,
  woolen: Node,
  head: Node,
  body: Node,
  clothe: Node,
}) {
  openTouch() {
    const { mainLayer, dress, sign, head, body, clothe } = this;
    pan(mainLayer, { within: between({}) });
    dragDecoy(this.iron, this.machine, this.woolen);
    tap([body, head], wrong, { still: true, shared: true });
    drag(dress, onto(body, head), () => {
      dress.active = sign.active = false;
      if (overlap(clothe, body)) clothe.active = false;
      display(body, 'dressed');
      display(head, 'head2');
      right(body);
    });

    const protest = (protests: boolean) => () => (sign.active = protests);
    const giveBack = () => {
      goHome(clothe, 0);
      // So long one needs to read whose it is.
      this.after(1, protest(false));
    };
    jelly(sign);
    drag(clothe, onto(body), giveBack, {
      within: inArea,
      moved: protest(true),
      back: 'never',
      miss: nothing,
    });
  }
}
