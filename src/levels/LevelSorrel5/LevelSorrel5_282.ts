import { AREA } from '../../engine/scenes.ts';
import {
  type Act,
  display,
  goTo,
  hold,
  level,
  Node,
  nothing,
  once,
  pinch,
  press,
  right,
  swipe,
  type TouchEvent,
  tap,
  went,
  wrong,
} from '../../level/words.ts';

/** The panda has lost its black, and the tube is empty. Whoever presses it finds that there is always a rest. */
export class LevelSorrel5_282 extends level({
  people: Node,
  ink: Node,
  inkCheckNode: Node,
  poster1: Node,
  poster2: Node,
}) {
  openTouch() {
    const { people, ink, inkCheckNode, poster1, poster2 } = this;
    press(people, wrong);
    const unveil = once(
      () => display(poster2, 'poster3'),
      () => goTo(poster1, { x: poster1.x, y: (AREA.height + poster1.height) / 2 }, 0.3),
    );
    swipe(poster1, 'up', unveil, { distance: 80 });
    const squeeze = () => {
      display(ink, 'ink2');
      display(people, 'glad');
      right(inkCheckNode);
    };
    // One finger can push the rest up to the cap; whoever carries the tube to the panda goes sideways.
    const isPushed = (event: TouchEvent) => went(event, 'up') > 80 && Math.abs(went(event, 'left')) < 80;
    const push: Act = event => (isPushed(event) ? squeeze() : wrong(event));
    tap(ink, push, { at: 'release', still: false, shared: true });
    // Or it just keeps pressing.
    hold(ink, 1.2, squeeze, { tooSoon: nothing, shared: true });
    // Fingers that land on the sides of the tube have no long way.
    pinch(inkCheckNode, squeeze, { travel: 25 });
  }
}
