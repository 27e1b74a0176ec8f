import { overshoot, scaleTo } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  goHome,
  level,
  Node,
  nothing,
  onto,
  overlap,
  right,
  type TouchEvent,
  tap,
} from '../../level/words.ts';

/** All fins look alike from above; below one of them swims a dolphin, and it gives him a lift. */
export class LevelSorrel17_128 extends level({ boy: Node, finArr: [Node], fishArr: [Node], dolphin: Node }) {
  openTouch() {
    const { boy, dolphin, finArr, fishArr } = this;
    const surface = ({ current }: TouchEvent) => {
      const fish = fishArr[finArr.indexOf(current)];
      current.active = false;
      fish.active = true;
      fish.scaleY = 0;
      fish.run(scaleTo(0.25, 1, 1, overshoot));
    };
    tap(finArr, surface, { at: 'release' });
    dragDecoy(...fishArr.filter(fish => fish !== dolphin));
    const rescue = () => {
      goHome(boy, 0);
      dolphin.active = false;
      display(boy, 'boy1');
      right(boy);
    };
    // It comes when it is called, too, once one has seen it, and he may come to it.
    drag(dolphin, onto(boy), rescue, { tap: () => dolphin.running() || rescue(), miss: nothing });
    drag(boy, () => dolphin.active && overlap(boy, dolphin), rescue);
  }
}
