import { call, moveTo, sequence, together, turnTo, wait } from '../../engine/actions.ts';
import { AREA } from '../../engine/scenes.ts';
import {
  display,
  drag,
  forAWhile,
  goTo,
  level,
  Node,
  onto,
  overlap,
  placeOf,
  press,
  right,
  solved,
  wrong,
} from '../../level/words.ts';

/** Each cushion lies so much higher than the one below. */
const THICK = 30;

/** Who promised to catch him runs away, so something soft has to lie there before he lets himself fall. */
export class LevelSorrel18_26 extends level({
  boy: Node,
  man: Node,
  bubble: Node,
  checkNode: Node,
  cushionArr: [Node],
}) {
  openTouch() {
    const { boy, man, bubble, checkNode, cushionArr } = this;

    const { x, y } = placeOf(checkNode);
    const pile = () => cushionArr.filter(cushion => overlap(cushion, checkNode));
    const fall = (mood: string, judge: (spot: Node) => void) => {
      // On the ground, or on the uppermost cushion, which looks out below him from end to end.
      const bed = y + (pile().length ? 30 : 10) + pile().length * THICK;
      bubble.active = false;
      display(man, 'runaway');
      man.run(moveTo(0.5, -(AREA.width + man.width) / 2, man.y));
      const land = call(() => display(boy, mood));
      const end = call(() => judge(this.node));
      boy.run(sequence(together(turnTo(0.4, -90), moveTo(0.4, x, bed)), land, wait(0.3), end));
    };
    press([boy, man], () => {
      if (!pile().length) return forAWhile(0.8, [boy, man, bubble], () => fall('face', wrong));
      solved();
      fall('glad', right);
    });
    drag(cushionArr, onto(checkNode), ({ current: cushion }) => {
      const below = pile().filter(each => each !== cushion).length;
      goTo(cushion, { x, y: y + below * THICK });
    });
  }
}
