import { Label } from '../../engine/label.ts';
import {
  type Act,
  animate,
  carrying,
  display,
  goHome,
  goTo,
  inSight,
  level,
  Node,
  overlap,
  press,
  right,
  rub,
  settle,
  shake,
  tap,
  unlisten,
  wrong,
} from '../../level/words.ts';

/** Only dizzy fish are cheap enough; and whoever is shaken gets dizzy, also together with the phone. */
export class LevelPell5_106 extends level({
  shoal: Node,
  fish_1: Node,
  fish_2: Node,
  dizzy: Node,
  lab: Node,
  cashier: Node,
  money: Node,
}) {
  openTouch() {
    const { shoal, fish_1, dizzy, cashier, money } = this;
    press([this.fish_2, cashier, money], wrong);
    const buy = () => {
      money.active = dizzy.active = false;
      display(fish_1, 'bagged');
      goTo(shoal, money);
      display(cashier, 'sold');
      right(money);
    };
    const reel = () => {
      this.lab.get(Label)!.text = '晕鱼8元一条';
      display(fish_1, 'fish_3');
      dizzy.active = true;
      animate(dizzy, ['dizzy_1', 'dizzy_2'], 0.4, { wrapMode: 'loop' });
      goHome(shoal, 0);
      const deal = [fish_1, cashier, money];
      for (const each of deal) unlisten(each);
      tap(deal, buy);
    };
    const putBack: Act = event => {
      if (overlap(shoal, money)) wrong(event);
      goHome(shoal, 0);
    };
    settle(shoal);
    rub(fish_1, 10, reel, {
      moved: carrying([shoal], inSight),
      counted: strokes => (dizzy.active = strokes > 4),
      tap: wrong,
      release: putBack,
    });
    shake(reel);
  }
}
