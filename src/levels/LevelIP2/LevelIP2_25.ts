import { call, moveBy, moveTo, scaleTo, sequence, together } from '../../engine/actions.ts';
import { AREA } from '../../engine/scenes.ts';
import {
  type Act,
  display,
  dragDecoy,
  forAWhile,
  level,
  Node,
  nothing,
  pinch,
  press,
  right,
  spread,
  swipe,
  tap,
  went,
  wrong,
} from '../../level/words.ts';

/** In her picture she is bigger than he is. So two fingers make her. */
export class LevelIP2_25 extends level({
  boy: Node,
  hand: Node,
  knife: Node,
  girl: Node,
  phone: Node,
  painting: Node,
  girlNode: Node,
  arrow: Node,
}) {
  openTouch() {
    const { boy, hand, knife, girl, phone, painting, girlNode, arrow } = this;
    press([phone, boy, painting], wrong);
    dragDecoy(knife);
    const smear = () =>
      forAWhile(1, [boy, hand], () => {
        display(boy, 'boy2');
        hand.active = true;
      });
    tap(girlNode, smear);

    const flee = () => {
      boy.scaleX *= -1;
      boy.run(moveTo(1, -(AREA.width + boy.width) / 2, boy.y));
    };
    const grow = () => {
      display(girl, 'girl2');
      girl.run(scaleTo(0.3, 1));
      right(girlNode, 2);
      this.after(0.3, flee);
    };
    spread(girlNode, grow, { distance: 140, travel: 25 });
    // Or one finger draws her up to that size, along the arrow.
    const drawUp: Act = event => Math.abs(went(event, 'right')) < 60 && grow();
    for (const grip of [girlNode, arrow]) swipe(grip, 'up', drawUp, { distance: 100, tap: nothing });
    // Or they make him small.
    const shrink = () => {
      display(girl, 'girl2');
      right(boy, 2);
      boy.run(sequence(together(scaleTo(0.3, 0.5), moveBy(0.3, 0, -boy.height / 4)), call(flee)));
    };
    pinch(boy, shrink, { travel: 25 });
  }
}
