import { moveTo, scaleTo, together } from '../../engine/actions.ts';
import { display, goTo, inSight, level, loose, Node, press, right, swipe, unlisten, wrong } from '../../level/words.ts';

/** Nobody has to dive: the lake comes off like a cloth, and there is a line to hang it on. */
export class LevelSorrel5_294 extends level({ ground: Node, phone: Node, water: Node, girl: Node }) {
  openTouch() {
    const { phone, water, girl } = this;
    press([this.ground, girl], wrong);
    swipe(water, ['up', 'left', 'right'], () => {
      unlisten(water);
      display(water, 'hung');
      goTo(water, { x: 0, y: 174 }, 0.15);
      loose(water, { fingers: 2, ...inSight });
    });
    press(phone, event => {
      display(phone, 'saved');
      // In her hand it is no larger than it should be.
      phone.run(together(moveTo(0.3, -97, -18), scaleTo(0.3, 0.6)));
      display(girl, 'glad');
      right(event);
    });
  }
}
