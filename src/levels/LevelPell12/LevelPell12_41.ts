import { moveTo } from '../../engine/actions.ts';
import { distance } from '../../engine/geometry.ts';
import {
  type Act,
  display,
  drag,
  dragDecoy,
  goHome,
  inSight,
  level,
  loose,
  Node,
  nothing,
  onto,
  right,
  vanish,
} from '../../level/words.ts';

/** No toy is a friend; but the girl of his dream comes when she is asked. */
export class LevelPell12_41 extends level({ boy_1: Node, box: Node, girl_1: Node, hat: Node, shampoo: Node }) {
  shouldDelayAutoStartRecord = true;

  openTouch() {
    const { boy_1, box, girl_1, hat, shampoo } = this;
    const home = girl_1.position;
    dragDecoy(hat, shampoo);
    const meet: Act = event => {
      for (const heart of girl_1.children.slice(0, 2)) heart.active = true;
      display(boy_1, 'boy_2');
      display(girl_1, 'girl_2');
      goHome(boy_1);
      // She is no dream any more.
      vanish(box);
      girl_1.run(moveTo(0.3, -10, -150));
      right(event, 1.5);
    };
    loose(girl_1, { ...inSight, moved: event => distance(girl_1, home) >= 150 && meet(event) });
    // He may go to her as well.
    drag(boy_1, onto(girl_1), meet, { ...inSight, tap: nothing, miss: nothing });
  }
}
