import { moveTo, together, turnTo } from '../../engine/actions.ts';
import {
  animate,
  display,
  goTo,
  knock,
  level,
  listen,
  Node,
  nothing,
  right,
  tap,
  wield,
  wrong,
} from '../../level/words.ts';

/** His balancing pole is stuck in the rock, which breaks under quick taps; in a pause the cracks close again. */
export class LevelSorrel13_53 extends level({
  beat: Node,
  fire: Node,
  peach: Node,
  boy: Node,
  mountain: Node,
  rod: Node,
  stoneCheckNode: Node,
}) {
  openTouch() {
    const { beat, fire, peach, boy, mountain, rod, stoneCheckNode } = this;
    wield([beat, fire, peach], nothing, { miss: nothing });
    tap([boy, rod], wrong, { at: 'release' });
    const breaks = () => {
      animate(mountain, ['mountain2', 'mountain3'], 0.2);
      right(mountain);
      display(boy, 'glad');
      goTo(boy, { x: 0, y: boy.y - 14 }, 0.5);
      rod.place = boy.place - 1;
      rod.run(together(moveTo(0.5, 0, boy.y - 62), turnTo(0.5, 90)));
    };
    const counted = (taps: number) =>
      display(mountain, taps ? `cracked${Math.min(3, Math.ceil(taps / 2))}` : 'mountain1');
    knock(stoneCheckNode, 7, breaks, { counted });
    // Who takes the pole at its foot, or the rock, and pulls.
    listen(stoneCheckNode, { cancel: wrong });
  }
}
