import { moveBy, together, turnBy } from '../../engine/actions.ts';
import {
  type Act,
  almost,
  display,
  drag,
  goHome,
  goTo,
  level,
  Node,
  onto,
  right,
  tap,
  wrong,
} from '../../level/words.ts';

/** Only for a radish does the bear look out of his box. */
export class LevelPell8_32 extends level({ bear: Node, boxs: Node, eye: Node, radish: Node }) {
  openTouch() {
    const { bear, eye, radish } = this;
    const boxes = [...this.boxs.children];
    const [, hideout] = boxes;
    const open: Act = event => {
      eye.active = false;
      hideout.run(together(moveBy(1, 500, 500), turnBy(1, 720)));
      display(bear, 'bear_2');
      goTo(radish, bear.children[0], 0.4);
      radish.run(turnBy(0.4, 90));
      this.after(0.4, () => display(radish, 'radishHeld'));
      right(event, 2);
    };
    drag(radish, onto(...boxes), (event, box) => {
      // Once he looks out, he can be fed as well.
      if (box === hideout && eye.active) return open(event);
      goHome(radish, 0);
      if (box === hideout) eye.active = true;
      // Wherever else it lies, he smells it.
      else almost(hideout)(event);
    });
    tap(boxes, event => (eye.active && event.current === hideout ? open : wrong)(event));
  }
}
