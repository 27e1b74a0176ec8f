import { call, moveTo, sequence, together, turnTo } from '../../engine/actions.ts';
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
  press,
  right,
  solved,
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

    const fall = (mood: string) => {
      bubble.active = false;
      display(man, 'runaway');
      man.run(moveTo(0.5, -(AREA.width + man.width) / 2, man.y));
      const land = call(() => display(boy, mood));
      boy.run(sequence(together(turnTo(0.4, -90), moveTo(0.4, 13.157, -127.713)), land));
    };
    const isSoft = () => cushionArr.some(cushion => overlap(cushion, checkNode));
    const complain = () => wrong(this.node);
    press([boy, man], () => {
      if (!isSoft()) return forAWhile(0.7, [boy, man, bubble], () => fall('face'), complain);
      solved();
      fall('glad');
      this.after(0.7, () => right(this.node));
    });
    drag(cushionArr, onto(checkNode), ({ current: cushion }) => goTo(cushion, checkNode));
  }
}
