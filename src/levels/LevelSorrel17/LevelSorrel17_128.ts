import { overshoot, scaleTo } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  level,
  Node,
  nothing,
  onto,
  right,
  type TouchEvent,
  tap,
  wrong,
} from '../../level/words.ts';

/** All fins look alike from above; below one of them swims a dolphin, and it gives him a lift. */
export class LevelSorrel17_128 extends level({ boy: Node, finArr: [Node], fishArr: [Node], dolphin: Node }) {
  openTouch() {
    const { boy, dolphin, finArr, fishArr } = this;
    tap(boy, wrong, { at: 'release' });
    const surface = ({ current }: TouchEvent) => {
      const fish = fishArr[finArr.indexOf(current)];
      current.active = false;
      fish.active = true;
      fish.scaleY = 0;
      fish.run(scaleTo(0.25, 1, 1, overshoot));
    };
    tap(finArr, surface, { at: 'release' });
    dragDecoy(...fishArr.filter(fish => fish !== dolphin));
    drag(
      dolphin,
      onto(boy),
      () => {
        dolphin.active = false;
        display(boy, 'boy1');
        right(boy);
      },
      { tap: nothing, miss: nothing },
    );
  }
}
