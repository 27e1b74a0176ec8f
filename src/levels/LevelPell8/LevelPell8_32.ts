import { moveBy, together, turnBy } from '../../engine/actions.ts';
import { display, drag, goHome, goTo, level, Node, onto, right, tap, wrong } from '../../level/words.ts';

/** Only for a radish does the bear look out of his box. */
export class LevelPell8_32 extends level({ bear: Node, boxs: Node, eye: Node, radish: Node }) {
  openTouch() {
    const { bear, eye, radish } = this;
    const boxes = [...this.boxs.children];
    const [, hideout] = boxes;
    drag(radish, onto(...boxes), (event, box) => {
      goHome(radish, 0);
      if (box === hideout) eye.active = true;
      else wrong(event);
    });
    tap(boxes, event => {
      if (!eye.active || event.current !== hideout) return wrong(event);
      eye.active = false;
      hideout.run(together(moveBy(1, 500, 500), turnBy(1, 720)));
      display(bear, 'bear_2');
      goTo(radish, bear.children[0], 0.4);
      radish.run(turnBy(0.4, 90));
      this.after(0.4, () => display(radish, 'radishHeld'));
      right(event, 2);
    });
  }
}
