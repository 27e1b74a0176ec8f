import { OnlineConfig } from '../../core/OnlineConfig.ts';
import {
  display,
  displayFor,
  drag,
  inArea,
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

/** No video helps against boredom, but the lollipop behind its button does. */
export class LevelSorrel5_27 extends level({ girl: Node, bt: Node, candy: Node }) {
  openTouch() {
    const { girl, bt, candy } = this;
    bt.active = online.status === Status.OnMarket;
    pull(bt, { within: inArea });
    tap(bt, () => earnByVideo('LevelTips', giveKeys), { still: true });

    const eat = () => {
      candy.active = false;
      display(girl, 'girl2');
      right(girl);
    };
    drag(candy, onto(girl), eat, { within: inArea, back: 'never' });

    press(girl, event => {
      wrong(event);
      displayFor(0.7, girl, 'girlAnger');
    });
  }
}
