import { mirror, moveTo, sequence, turnTo, wait } from '../../engine/actions.ts';
import {
  type Act,
  display,
  drag,
  goTo,
  isTurned,
  level,
  Node,
  once,
  press,
  right,
  swipe,
  tap,
  touching,
  turn,
  unlisten,
  went,
  wrong,
  wrongTap,
} from '../../level/words.ts';

/** Below the flour on her face there is a tiger, but he has to see it. */
export class LevelSorrel7_92 extends level({
  body: Node,
  head: Node,
  pumpkin: Node,
  pumpkinHead: Node,
  water: Node,
  waterCheckNode: Node,
}) {
  openTouch() {
    const { body, head, pumpkin, pumpkinHead, water, waterCheckNode } = this;
    press(pumpkin, wrong);
    tap(pumpkinHead, () => {
      pumpkinHead.opacity = 255;
      this.after(1, () => (pumpkinHead.opacity = 0));
    });
    const soak = once(() => {
      display(pumpkin, 'pumpkin2');
      pumpkinHead.active = false;
    });
    const wash = once(() => {
      display(head, 'head2');
      unlisten(body);
      swipe(body, 'left', () => {
        head.scaleX = -1;
        // So the water ends in the drain again.
        water.run(turnTo(0.3, 0));
        pumpkin.run(sequence(wait(0.4), mirror(), moveTo(0.3, -450, pumpkin.y)));
        right(body, 1.8);
      });
    });
    // She may as well step under the water, and stands there; to turn her head is only too early.
    const step: Act = event => {
      goTo(body, { x: body.x, y: body.state.startPos!.y });
      wash(event);
    };
    drag(body, touching(head, water), step, { miss: event => went(event, 'left') > 55 || wrongTap(event) });
    const reaches = () => isTurned(water, [290, 345]);
    turn(water, event => reaches() && (isTurned(water, [290, 300]) ? soak : wash)(event), {
      by: waterCheckNode,
      within: [290, 360],
      release: event => reaches() || wrong(event),
    });
  }
}
