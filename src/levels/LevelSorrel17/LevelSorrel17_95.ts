import { overshoot, scaleTo } from '../../engine/actions.ts';
import { display, level, Node, right, rub, tapDecoy } from '../../level/words.ts';

/** No spell wakes a genie; rubbing his lamp does. */
export class LevelSorrel17_95 extends level({ man: Node, light: Node, checkNode: Node }) {
  openTouch() {
    const { man, light } = this;
    tapDecoy(light);
    rub(this.checkNode, 8, () => {
      display(light, 'rubbed');
      man.active = true;
      man.scaleX = man.scaleY = 0;
      man.run(scaleTo(0.6, 1, 1, overshoot));
      right(man, 1.8);
    });
  }
}
