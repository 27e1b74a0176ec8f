import { OnlineConfig } from '../../core/OnlineConfig.ts';
import {
  click,
  display,
  drag,
  forAWhile,
  inArea,
  inSight,
  inTurn,
  level,
  Node,
  onto,
  press,
  pull,
  right,
  tap,
  wrong,
} from '../../level/words.ts';
import { earnByVideo, giveKeys } from '../../utils/rewards.ts';

const { Instance: online, Status } = OnlineConfig;

/** No film helps against boredom, but the lollipop behind its button does. */
export class LevelSorrel5_27 extends level({ girl: Node, bt: Node, candy: Node }) {
  openTouch() {
    const { girl, bt, candy } = this;
    bt.active = online.status === Status.OnMarket;
    pull(bt, inSight);
    tap(bt, () => earnByVideo('LevelTips', giveKeys), { still: true });

    const eat = () => {
      candy.active = false;
      display(girl, 'girl2');
      right(girl);
    };
    drag(candy, onto(girl), eat, { within: inArea, back: 'never', tap: inTurn(click, wrong), forEver: false });

    const frown = () =>
      forAWhile(0.7, () => {
        display(girl, 'girlAnger');
        return () => display(girl, 'girl1');
      });
    press(girl, inTurn(wrong, frown));
  }
}
