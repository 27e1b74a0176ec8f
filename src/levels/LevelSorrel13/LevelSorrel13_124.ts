import { fadeIn } from '../../engine/actions.ts';
import { decoy, display, level, Node, right, standsOnHead, tilt } from '../../level/words/sorrel.ts';

/** No pouring from one to another: nothing is just as much as nothing. */
export class LevelSorrel13_124 extends level({ waterArr: [Node], spill: Node, chemist: Node }) {
  openTouch() {
    decoy(...this.waterArr);
    tilt(standsOnHead, () => {
      for (const water of this.waterArr) display(water, 'water0');
      this.spill.run(fadeIn(0.3));
      display(this.chemist, 'drenched');
      right({ x: 0, y: 0 });
    });
  }
}
