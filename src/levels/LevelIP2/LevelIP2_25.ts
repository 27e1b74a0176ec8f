import { call, moveBy, moveTo, scaleTo, sequence, together } from '../../engine/actions.ts';
import { AREA } from '../../engine/scenes.ts';
import {
  display,
  dragDecoy,
  forAWhile,
  level,
  Node,
  pinch,
  press,
  right,
  spread,
  tap,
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
}) {
  openTouch() {
    const { boy, hand, knife, girl, phone, painting, girlNode } = this;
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
    // Or they make him small.
    const shrink = () => {
      display(girl, 'girl2');
      right(boy, 2);
      boy.run(sequence(together(scaleTo(0.3, 0.5), moveBy(0.3, 0, -boy.height / 4)), call(flee)));
    };
    pinch(boy, shrink, { travel: 25 });
  }
}
