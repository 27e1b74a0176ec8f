import { moveTo, together, turnTo } from '../../engine/actions.ts';
import { AREA } from '../../engine/scenes.ts';
import {
  display,
  drag,
  forAWhile,
  goHome,
  goTo,
  level,
  Node,
  onto,
  overlap,
  press,
  right,
  settle,
  wrong,
} from '../../level/words.ts';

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
    settle(boy, man);

    const fall = () => {
      const isSoft = cushionArr.some(cushion => overlap(cushion, checkNode));
      bubble.active = false;
      display(man, 'runaway');
      man.run(moveTo(0.5, -(AREA.width + man.width) / 2, man.y));
      boy.run(together(turnTo(0.4, -90), moveTo(0.4, 13.157, -127.713)));
      this.after(0.4, () => display(boy, isSoft ? 'glad' : 'face'));
      return () => (isSoft ? right(this.node) : standUp());
    };
    const standUp = () => {
      wrong(this.node);
      bubble.active = true;
      display(man, 'man');
      display(boy, 'boy');
      boy.rotation = 0;
      for (const one of [boy, man]) goHome(one, 0);
    };
    press([boy, man], () => forAWhile(0.7, fall));
    drag(cushionArr, onto(checkNode), ({ current: cushion }) => goTo(cushion, checkNode));
  }
}
