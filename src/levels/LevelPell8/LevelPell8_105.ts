import { moveBy, wobble } from '../../engine/actions.ts';
import { type Act, display, flick, grip, level, listen, Node, right, wrong } from '../../level/words.ts';

/** Pull the blade of grass, and the whole bear comes along, unless somebody holds its nose. */
export class LevelPell8_105 extends level({ head: Node, face: Node, nose: Node, nose_hair: Node }) {
  openTouch() {
    const { head, nose, nose_hair } = this;
    const [blade] = nose_hair.children;
    let pulled = false;
    const letGo: Act = event => {
      pulled = false;
      head.run(wobble(0.64, 3, 2));
      wrong(event);
    };
    const isHeld = grip(nose, letGo);
    const comesOut: Act = event => {
      if (!pulled || !isHeld()) return;
      nose_hair.run(moveBy(2, 0, -1000));
      display(this.face, 'relieved');
      right(event, 1.55);
    };
    flick(blade, 'down', 5, () => {
      pulled = true;
    });
    listen(blade, { move: comesOut, release: letGo });
    listen(nose, { move: comesOut });
  }
}
