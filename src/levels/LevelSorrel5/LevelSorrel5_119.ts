import { moveTo, wobble } from '../../engine/actions.ts';
import {
  display,
  drag,
  dragDecoy,
  inArea,
  isSeen,
  knock,
  level,
  Node,
  onto,
  pull,
  right,
  vanishInto,
} from '../../level/words.ts';

/** Whoever snores in there hears only somebody who knocks long enough. And somebody else hides behind the cabinet. */
export class LevelSorrel5_119 extends level({ cabinet: Node, ghost: Node, key: Node, scissors: Node, towel: Node }) {
  openTouch() {
    const { cabinet, ghost, towel } = this;
    const wake = () => {
      display(cabinet, 'cabinet2');
      right(cabinet);
    };
    knock(cabinet, 5, wake, { counted: taps => taps && cabinet.run(wobble(0.15, taps)) });

    dragDecoy(this.key, this.scissors);
    drag(towel, onto(cabinet), () => vanishInto(towel, cabinet));

    let isHidden = true;
    const flee = () => {
      if (!isHidden || !isSeen(ghost, cabinet)) return;
      isHidden = false;
      ghost.run(moveTo(1, cabinet.x < 0 ? 420 : -420, ghost.y));
    };
    pull(cabinet, { fingers: 2, along: 'x', within: inArea, moved: flee });
  }
}
