import {
  drag,
  findCompanion,
  hidesCompanion,
  inArea,
  inTurn,
  level,
  Node,
  off,
  once,
  pull,
  right,
  type TouchEvent,
  tap,
  wrong,
} from '../../level/words.ts';
import { Toast } from '../../utils/Toast.ts';

const EGG = 'LevelCase1_MergeThreeBeauties';

/** A banner hides in what the three differ. Whoever pushes them all together finds somebody. */
export class LevelSorrel5_33 extends level({ girl1: Node, girl2: Node, girl3: Node, icon: Node, checkNode: Node }) {
  openTouch() {
    const { girl1, girl2, girl3, icon, checkNode } = this;
    let isSeen = false;
    const see = (seen: boolean) => () => {
      isSeen = seen;
    };
    drag(icon, off(checkNode), see(true), { along: 'y', back: 'never', miss: inTurn(see(false), wrong) });
    tap(girl2, event => (isSeen ? right(event) : wrong(event)), { still: true });
    tap([girl1, girl3], wrong, { still: true });

    if (!hidesCompanion(EGG)) return;
    const girls = [girl1, girl2, girl3];
    const found = once(() => findCompanion(EGG, { onReceived: () => Toast.show('恭喜获得一位贤才') }));
    const moved = (event: TouchEvent) => {
      const places = girls.map(girl => girl.x);
      if (Math.max(...places) - Math.min(...places) < 20) found(event);
    };
    pull(girls, { along: 'x', within: inArea, moved });
  }
}
